/**
 * Holds back in-app messages with true and lets them appear again with false.
 */
export type InAppMessages = {
  setSuppressed(suppressed: boolean): Promise<void>;
};
