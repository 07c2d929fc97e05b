export type Share = {
  /** Offers the text to the user's other apps; false when the user closed the offer. */
  shareText(text: string, title?: string): Promise<boolean>;
};
