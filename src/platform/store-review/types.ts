export type StoreReview = {
  /** Asks the store to show its review prompt, which it may refuse to do. Fails if there is no store. */
  request(): Promise<void>;
};
