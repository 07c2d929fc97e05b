export type FileInfo = { exists: boolean; size: number };

/** A file is named by the address that a picker or the camera gave, or by its path. */
export type Files = {
  /** The folder for files that the app keeps. On iOS its path changes with each update of the app. */
  documents: string;
  /** Creates the folder and those above it. Does nothing if it exists. */
  makeDirectory(uri: string): Promise<void>;
  /** Replaces a file that already has the new address. */
  move(from: string, to: string): Promise<void>;
  getInfo(uri: string): Promise<FileInfo>;
  readAsBase64(uri: string): Promise<string>;
  /** Does nothing if there is no such file. */
  remove(uri: string): Promise<void>;
  /** Deletes the app's copies of all pictures and documents that were taken, picked or cropped. */
  removeCopies(): Promise<void>;
};

/**
 * Gives the address with which pictures and the PDF view load a file of the phone or of the web;
 * undefined while the file is being read.
 */
export type UseFileSource = (uri: string | null | undefined) => string | undefined;
