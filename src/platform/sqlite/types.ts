export type SqlValue = string | number | null | Uint8Array;
export type SqlRow = Record<string, SqlValue>;

export type Queries = {
  /** Runs one or several statements without values. */
  execute(sql: string): Promise<void>;
  /** Runs one statement with values for its `?` marks; gives the number of changed rows. */
  run(sql: string, values?: SqlValue[]): Promise<number>;
  all(sql: string, values?: SqlValue[]): Promise<SqlRow[]>;
  first(sql: string, values?: SqlValue[]): Promise<SqlRow | null>;
};

export type Database = Queries & {
  /** All of `work`'s queries happen, or, when it fails, none. Other queries wait meanwhile. */
  transaction<T>(work: (queries: Queries) => Promise<T>): Promise<T>;
};

export type Sqlite = {
  /** Opens the database of this name, and creates it at first. Every call gives the same one. */
  open(name: string): Promise<Database>;
};
