export type Share = {
  /**
   * Opens the system's sheet that shares the text with other apps. Gives false if the user closes it.
   * iPhones share the address as a separate item.
   */
  shareText(text: string, title?: string, address?: string): Promise<boolean>;
};
