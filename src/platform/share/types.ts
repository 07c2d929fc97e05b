export type Share = {
  /**
   * Offers the text to the user's other apps; false when the user closed the offer. An iPhone hands on
   * an address by itself, too.
   */
  shareText(text: string, title?: string, address?: string): Promise<boolean>;
};
