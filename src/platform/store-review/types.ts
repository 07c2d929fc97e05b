export type StoreReview = {
  /** The store may show its prompt or not; fails when the platform has none. */
  request(): Promise<void>;
};
