export type PickedDocument = {
  uri: string;
  /** Where it was copied to in the app's cache. */
  copyUri: string | null;
  name: string;
  /** In bytes; null when the system doesn't tell. */
  size: number | null;
};

export type DocumentPicker = {
  /** The user picks one file of the type ("application/pdf"); null when cancelled. */
  pick(mimeType: string): Promise<PickedDocument | null>;
};
