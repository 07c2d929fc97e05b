export type CloudStorage = {
  /** For how long (ms) uploads and questions are tried again before they fail. */
  setRetryTime(limit: number): Promise<void>;
  /** Stores a local file at the path, in place of what was there. */
  uploadFile(path: string, localUri: string): Promise<void>;
  uploadBytes(path: string, bytes: Uint8Array): Promise<void>;
  getDownloadUrl(path: string): Promise<string>;
};
