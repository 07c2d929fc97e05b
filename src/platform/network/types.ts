export type NetworkState = {
  /** Whether the phone is in a network, with or without internet; null before the first report. */
  isConnected: boolean | null;
  /** Whether the probe's address has answered. */
  isInternetReachable: boolean | null;
};

export type ReachabilityProbe = {
  url: string;
  /** The HTTP status with which the address answers if the internet can be reached. */
  status: number;
  reachableInterval: number;
  unreachableInterval: number;
  timeout: number;
};

export type Network = {
  configure(probe: ReachabilityProbe): void;
  getState(): Promise<NetworkState>;
  /** Always false on iPhones, which don't say it. Wi-Fi can be connected in airplane mode. */
  isInAirplaneMode(): Promise<boolean>;
  /** Calls the listener with the current state, then after every change. */
  subscribe(listener: (state: NetworkState) => void): () => void;
};
