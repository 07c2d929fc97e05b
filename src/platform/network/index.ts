import { simulatedDevice } from '@/platform/simulated-device';
import type { Network, NetworkState } from './types';

export const network: Network = {
  async getState() {
    const { online } = await simulatedDevice.getState();
    return toState(online && (globalThis.navigator?.onLine ?? true));
  },
  isInAirplaneMode: async () => (await simulatedDevice.getState()).airplaneMode,
  subscribe(listener) {
    const report = () => void network.getState().then((state) => subscribed && listener(state));
    let subscribed = true;
    const unsubscribe = simulatedDevice.subscribe(({ state }) => state && report());
    globalThis.addEventListener?.('online', report);
    globalThis.addEventListener?.('offline', report);
    report();
    return () => {
      subscribed = false;
      unsubscribe();
      globalThis.removeEventListener?.('online', report);
      globalThis.removeEventListener?.('offline', report);
    };
  },
};

function toState(online: boolean): NetworkState {
  return { isConnected: online, isInternetReachable: online };
}
