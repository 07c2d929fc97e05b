import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network, NetworkState } from './types';

export type { Network, NetworkState, ReachabilityProbe } from './types';

export const network: Network = {
  configure(probe) {
    NetInfo.configure({
      reachabilityUrl: probe.url,
      reachabilityMethod: 'GET',
      reachabilityTest: async (answer) => answer.status === probe.status,
      reachabilityLongTimeout: probe.reachableInterval,
      reachabilityShortTimeout: probe.unreachableInterval,
      reachabilityRequestTimeout: probe.timeout,
    });
  },
  getState: async () => toState(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(toState(state))),
};

function toState({ isConnected, isInternetReachable }: NetInfoState): NetworkState {
  return { isConnected, isInternetReachable };
}
