export type CloudStorage = {
  /** Sets for how many milliseconds uploads and other requests are repeated before they fail. */
  setRetryTime(limit: number): Promise<void>;
  /** Stores a local file at the path and replaces an older one. */
  uploadFile(path: string, localUri: string): Promise<void>;
  uploadBytes(path: string, bytes: Uint8Array): Promise<void>;
  getDownloadUrl(path: string): Promise<string>;
};
