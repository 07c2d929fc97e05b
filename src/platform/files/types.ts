export type FileInfo = { exists: boolean; size: number };

/** Files go by the address that a picker or the camera gave, or by their path alone. */
export type Files = {
  /** The folder whose files survive restarts. On iOS it lies elsewhere after each update of the app. */
  documents: string;
  /** With the folders above it; one that is there already is no error. */
  makeDirectory(uri: string): Promise<void>;
  /** Takes the place of a file that has the new address already. */
  move(from: string, to: string): Promise<void>;
  getInfo(uri: string): Promise<FileInfo>;
  readAsBase64(uri: string): Promise<string>;
  /** Removing a file that is not there is no error. */
  remove(uri: string): Promise<void>;
};

/**
 * The address by which pictures and the PDF view load a file of this device, or one of the web;
 * undefined as long as it is being read.
 */
export type UseFileSource = (uri: string | null | undefined) => string | undefined;
