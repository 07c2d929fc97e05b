export type CloudDocuments = {
  add(collection: string, document: Record<string, unknown>): Promise<void>;
};
