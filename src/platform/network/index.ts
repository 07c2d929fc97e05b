import { simulatedDevice } from '@/platform/simulated-device';
import type { Network } from './types';

/**
 * Only the simulated phone says whether it is online. The browser itself calls a computer without a
 * network offline, although the sandbox runs on the same computer.
 */
export const network: Network = {
  async getState() {
    const { online } = await simulatedDevice.getState();
    return { isConnected: online, isInternetReachable: online };
  },
  isInAirplaneMode: async () => (await simulatedDevice.getState()).airplaneMode,
  subscribe(listener) {
    const report = () => void network.getState().then((state) => subscribed && listener(state));
    let subscribed = true;
    const unsubscribe = simulatedDevice.subscribe(({ state }) => state && report());
    report();
    return () => {
      subscribed = false;
      unsubscribe();
    };
  },
};
