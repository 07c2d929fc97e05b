export type PickedDocument = {
  /** The address of the copy in the app's cache. It ends with the type: ".pdf". */
  uri: string;
  name: string;
  /** In bytes; null if the system doesn't say it. */
  size: number | null;
};

export type DocumentPicker = {
  /** Lets the user pick one file of the type ("application/pdf"). Gives null if the user picks none. */
  pick(mimeType: string): Promise<PickedDocument | null>;
};
