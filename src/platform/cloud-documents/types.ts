export type CloudDocuments = {
  /**
   * Ends once the cloud has the document. Without a connection it neither fails nor ends: the document
   * goes out when there is one again.
   */
  add(collection: string, document: Record<string, unknown>): Promise<void>;
};
