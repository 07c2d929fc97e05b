export type CloudDocuments = {
  /** Completes when the cloud has the document. If it fails, the document does not arrive later either. */
  add(collection: string, document: Record<string, unknown>): Promise<void>;
};
