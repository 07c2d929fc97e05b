export type FileInfo = { exists: boolean; size: number };

export type Files = {
  getInfo(uri: string): Promise<FileInfo>;
  readAsBase64(uri: string): Promise<string>;
  /** Removing a file that is not there is no error. */
  remove(uri: string): Promise<void>;
};
