export type NetworkState = {
  /** On a network, which may or may not lead to the internet; null before the first report. */
  isConnected: boolean | null;
  /** The probe's verdict. */
  isInternetReachable: boolean | null;
};

export type ReachabilityProbe = {
  url: string;
  /** The answer's status when the internet can be reached. */
  status: number;
  reachableInterval: number;
  unreachableInterval: number;
  timeout: number;
};

export type Network = {
  configure(probe: ReachabilityProbe): void;
  getState(): Promise<NetworkState>;
  /** Airplane mode can go with a Wi-Fi connection. An iPhone doesn't tell, and counts as not in it. */
  isInAirplaneMode(): Promise<boolean>;
  /** Reports the state at hand first, then every change. */
  subscribe(listener: (state: NetworkState) => void): () => void;
};
