export type CloudDocuments = {
  /** Ends once the cloud has the document. When it fails, nothing of it arrives later either. */
  add(collection: string, document: Record<string, unknown>): Promise<void>;
};
