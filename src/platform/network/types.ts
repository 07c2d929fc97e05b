export type NetworkState = {
  /** Whether the phone is in a network, with or without internet; null before the first report. */
  isConnected: boolean | null;
  /** Whether a known address on the internet has answered. */
  isInternetReachable: boolean | null;
};

export type Network = {
  getState(): Promise<NetworkState>;
  /** Always false on iPhones, which don't say it. Wi-Fi can be connected in airplane mode. */
  isInAirplaneMode(): Promise<boolean>;
  /** Calls the listener with the current state, then after every change. */
  subscribe(listener: (state: NetworkState) => void): () => void;
};
