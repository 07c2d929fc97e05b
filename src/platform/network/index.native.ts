import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { isAirplaneModeEnabledAsync } from 'expo-network';
import { Platform } from 'react-native';
import type { Network, NetworkState, ReachabilityProbe } from './types';

export type { NetworkState, ReachabilityProbe } from './types';

export const network: Network = {
  configure(probe) {
    // `configure` removes all listeners, so it is called only for a new probe.
    if (probe === configured) return;
    configured = probe;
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
  isInAirplaneMode: async () => Platform.OS === 'android' && isAirplaneModeEnabledAsync(),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(toState(state))),
};

let configured: ReachabilityProbe | undefined;

function toState({ isConnected, isInternetReachable }: NetInfoState): NetworkState {
  return { isConnected, isInternetReachable };
}
