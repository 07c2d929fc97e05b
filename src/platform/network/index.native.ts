/*
 * Reports the phone's connection through NetInfo, reduced to the two fields that the app uses. A
 * single request and a subscription pass through the same conversion, so both give the same shape.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { isAirplaneModeEnabledAsync } from 'expo-network';
import { Platform } from 'react-native';
import { settings } from '@/settings';
import type { Network, NetworkState } from './types';

// Runs before anybody listens, because it removes all listeners.
NetInfo.configure({
  reachabilityUrl: settings.CONNECTIVITY_PROBE_URL,
  reachabilityMethod: 'GET',
  // A Wi-Fi sign-in page that answers with 200 therefore doesn't count as internet.
  reachabilityTest: async ({ status }) => status === 204,
  reachabilityLongTimeout: 60_000,
  reachabilityShortTimeout: 5_000,
  reachabilityRequestTimeout: 15_000,
});

export const network: Network = {
  getState: async () => toState(await NetInfo.fetch()),
  // Other systems give false without asking the native module.
  isInAirplaneMode: async () => Platform.OS === 'android' && isAirplaneModeEnabledAsync(),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(toState(state))),
};

function toState({ isConnected, isInternetReachable }: NetInfoState): NetworkState {
  return { isConnected, isInternetReachable };
}
