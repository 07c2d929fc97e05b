export type SqlValue = string | number | null | Uint8Array;
export type SqlRow = Record<string, SqlValue>;

export type Queries = {
  /** Runs one or more statements that have no values to fill in. */
  execute(sql: string): Promise<void>;
  /** Runs one statement with a value for each `?` in it. Gives its rows. */
  all(sql: string, values?: SqlValue[]): Promise<SqlRow[]>;
  first(sql: string, values?: SqlValue[]): Promise<SqlRow | null>;
};

export type Connection = Queries & {
  /** Closes the connection and deletes the database with all its data. */
  remove(): Promise<void>;
};

export type Database = Connection & {
  /** Runs the queries of `work` together: if `work` fails, none of them counts. Other queries wait. */
  transaction<T>(work: (queries: Queries) => Promise<T>): Promise<T>;
};

export type Sqlite = {
  /** Opens the database with this name, or creates it. Later calls give the same database. */
  open(name: string): Promise<Database>;
  /** Deletes an open database with all its data. The next call of `open` creates it anew. */
  remove(name: string): Promise<void>;
};
