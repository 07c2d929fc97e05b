import { type Database, type Queries, type SqlValue, sqlite } from '@/platform/sqlite';
import type { Stored } from './fields';
import { toSqlCondition, toSqlField } from './filter';
import {
  type ChangesOf,
  fromStoredRecord,
  type NewRecordOf,
  type RecordOf,
  type Schema,
  toStoredChanges,
  toStoredRecord,
} from './schema';
import { type Selection, withKey } from './selection';

type Query = Selection & { readonly sort?: string; readonly descending?: boolean };

/** Finds records. If the query doesn't sort them, they come in the order in which they were created. */
type Reader = {
  find<Type extends Schema>(schema: Type, query?: Query): Promise<RecordOf<Type>[]>;
  get<Type extends Schema>(schema: Type, key: string): Promise<RecordOf<Type> | undefined>;
};

/**
 * The operations of a write transaction. Read through it, too, and not through the database: the
 * database waits for the end of the transaction, so the transaction would fail.
 */
export type Writer = Reader & {
  /** Fails if a record has the key already or if a required field is missing. */
  create<Type extends Schema>(schema: Type, record: NewRecordOf<Type>): Promise<void>;
  /** Changes the given fields of the record with the same key, or creates the record. */
  save<Type extends Schema>(schema: Type, record: ChangesOf<Type>): Promise<void>;
  /** Changes the given fields of every selected record. Keys can't be changed. */
  update<Type extends Schema>(
    schema: Type,
    selection: Selection,
    changes: ChangesOf<Type>,
  ): Promise<void>;
  remove(schema: Schema, selection: Selection): Promise<void>;
};

/** Settings for a file that no other app opens. They make writes quicker, and writes stay atomic. */
const FOR_ONE_APP = `
  PRAGMA page_size = 16384;
  PRAGMA locking_mode = EXCLUSIVE;
  PRAGMA journal_mode = WAL;
  PRAGMA synchronous = NORMAL;
`;

/** Called with the keys of the records that were created, changed or deleted. */
type ChangeListener = (keys: readonly string[]) => void;

/** A database on the phone for records that are described by schemas. */
export class ObjectDatabase implements Reader {
  private readonly liveLists = new Map<string, Set<() => Promise<void>>>();
  private readonly listeners = new Map<string, Set<ChangeListener>>();
  private connection: Promise<Database>;

  private constructor(
    private readonly connect: () => Promise<Database>,
    private readonly name: string,
  ) {
    this.connection = connect();
  }

  /**
   * Opens the database, and creates missing tables. If the file is damaged or has an older version, all its
   * records are deleted.
   */
  static async open(name: string, schemas: readonly Schema[], version: number) {
    const database = new ObjectDatabase(() => connectTo(name, schemas, version), name);
    await database.use(async () => undefined);
    return database;
  }

  find<Type extends Schema>(schema: Type, query?: Query) {
    return this.use((connection) => readerOn(connection).find(schema, query));
  }

  get<Type extends Schema>(schema: Type, key: string) {
    return this.use((connection) => readerOn(connection).get(schema, key));
  }

  /** Gives all records of the type in a list that later writes keep up to date. */
  async live<Type extends Schema>(schema: Type, sort?: string): Promise<readonly RecordOf<Type>[]> {
    const records = await this.find(schema, { sort });
    // Such a list is never closed. The weak reference ends the updates when nobody uses the list.
    const held = new WeakRef(records);
    const forget = register(this.liveLists, schema, async () => {
      const list = held.deref();
      if (list) {
        const current = await this.find(schema, { sort });
        list.splice(0, list.length, ...current);
      } else forget();
    });
    return records;
  }

  /** Runs the work in one transaction: if it fails, nothing is changed. */
  async write(work: (writer: Writer) => Promise<void>) {
    const changes = await this.use(async (connection) => {
      const changes: Changes = new Map();
      await connection.transaction((queries) => work(writerOn(queries, changes)));
      return changes;
    });
    for (const type of changes.keys()) {
      await Promise.all([...(this.liveLists.get(type) ?? [])].map((refresh) => refresh()));
    }
    for (const [type, keys] of changes) {
      for (const notify of this.listeners.get(type) ?? []) notify([...keys]);
    }
  }

  /** Calls the listener after each write that changed records of the type. Gives a function to stop. */
  addListener(schema: Schema, listener: ChangeListener) {
    return register(this.listeners, schema, listener);
  }

  /** Runs the work. If the file turns out to be damaged, an empty one replaces it, and the work runs again. */
  private async use<Result>(work: (connection: Database) => Promise<Result>): Promise<Result> {
    const used = this.connection;
    try {
      return await work(await used);
    } catch (failure) {
      if (!isDamage(failure)) throw failure;
      // Other work may have replaced the file already.
      if (this.connection === used) {
        this.connection = sqlite.remove(this.name).then(() => this.connect());
      }
      return work(await this.connection);
    }
  }
}

/** Whether SQLite can't read the file any more. Without a new file this would never end. */
const isDamage = (failure: unknown) =>
  failure instanceof Error &&
  /image is malformed|malformed database schema|not a database/.test(failure.message);

async function connectTo(name: string, schemas: readonly Schema[], version: number) {
  const connection = await sqlite.open(name);
  await connection.execute(FOR_ONE_APP);
  const stored = Number((await connection.first('PRAGMA user_version'))?.user_version);
  if (stored > version) throw new Error(`The database is of the later version ${stored}`);
  await connection.transaction(async (queries) => {
    if (stored < version) await clear(queries, version);
    await createMissingTables(queries, schemas);
  });
  return connection;
}

/** The keys of the records that a transaction has changed, by type. */
type Changes = Map<string, Set<string>>;

const readerOn = (queries: Queries): Reader => {
  const find = async <Type extends Schema>(schema: Type, query: Query = {}) => {
    const { where, values } = toSqlSelection(schema, query);
    const order = query.sort
      ? `${toSqlField(schema, query.sort)} ${query.descending ? 'DESC' : 'ASC'}`
      : 'rowid';
    // Reads all records as one text, because that is quicker than thousands of rows.
    const row = await queries.first(
      `SELECT group_concat(record, ',' ORDER BY ${order}) AS records FROM "${schema.name}" ${where}`,
      values,
    );
    const records: Stored[] = JSON.parse(`[${row?.records ?? ''}]`);
    return records.map((record) => fromStoredRecord<Type['fields']>(schema.fields, record));
  };
  return {
    find,
    get: async (schema, key) => (await find(schema, withKey(schema, key)))[0],
  };
};

const writerOn = (queries: Queries, changes: Changes): Writer => {
  const run = async (schema: Schema, sql: string, values: SqlValue[]) => {
    const changed = await queries.all(`${sql} RETURNING id`, values);
    const keys = changes.get(schema.name) ?? new Set();
    for (const { id } of changed) changes.set(schema.name, keys.add(String(id)));
    return changed.length;
  };

  const create = async (schema: Schema, record: object) => {
    const stored = toStoredRecord(schema.fields, record);
    await run(schema, `INSERT INTO "${schema.name}" (id, record) VALUES (?, ?)`, [
      String(stored[keyOf(schema)]),
      JSON.stringify(stored),
    ]);
  };

  const update = (schema: Schema, selection: Selection, changes: object) => {
    const stored = toStoredChanges(schema.fields, changes).filter(
      ([name]) => name !== keyOf(schema),
    );
    const { where, values } = toSqlSelection(schema, selection);
    const fields = stored.map(([name]) => `, '$.${name}', json(?)`).join('');
    return run(schema, `UPDATE "${schema.name}" SET record = json_set(record${fields}) ${where}`, [
      ...stored.map(([, value]) => JSON.stringify(value)),
      ...values,
    ]);
  };

  return {
    ...readerOn(queries),
    create,
    save: async (schema, record) => {
      const key = Object.entries(record).find(([name]) => name === keyOf(schema))?.[1];
      if (key && (await update(schema, withKey(schema, String(key)), record))) return;
      await create(schema, record);
    },
    update: async (schema, selection, changes) => {
      await update(schema, selection, changes);
    },
    remove: async (schema, selection) => {
      const { where, values } = toSqlSelection(schema, selection);
      await run(schema, `DELETE FROM "${schema.name}" ${where}`, values);
    },
  };
};

const toSqlSelection = (schema: Schema, { filter, values = [] }: Selection) => {
  if (!filter) return { where: '', values: [] };
  const condition = toSqlCondition(schema, filter, values);
  return { where: `WHERE ${condition.sql}`, values: condition.values };
};

const keyOf = (schema: Schema) => {
  if (!schema.primaryKey) throw new Error(`${schema.name} only lives inside other records`);
  return schema.primaryKey;
};

const tablesOf = async (queries: Queries) => {
  const tables = await queries.all(
    `SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%'`,
  );
  return tables.map(({ name }) => name);
};

const clear = async (queries: Queries, version: number) => {
  for (const name of await tablesOf(queries)) await queries.execute(`DROP TABLE "${name}"`);
  await queries.execute(`PRAGMA user_version = ${version}`);
};

const createMissingTables = async (queries: Queries, schemas: readonly Schema[]) => {
  const existing = await tablesOf(queries);
  for (const schema of schemas) {
    if (!schema.primaryKey || existing.includes(schema.name)) continue;
    const indexes = schema.indexes ?? [];
    const columns = indexes.map(
      (path) => `"${path}" GENERATED ALWAYS AS (json_extract(record, '$.${path}')) STORED, `,
    );
    await queries.execute(
      `CREATE TABLE "${schema.name}" (id TEXT PRIMARY KEY NOT NULL, ${columns.join('')}record TEXT NOT NULL)`,
    );
    for (const path of indexes) {
      await queries.execute(
        `CREATE INDEX "${schema.name}.${path}" ON "${schema.name}" ("${path}")`,
      );
    }
  }
};

const register = <Entry>(entries: Map<string, Set<Entry>>, { name }: Schema, entry: Entry) => {
  const ofType = entries.get(name) ?? new Set();
  entries.set(name, ofType.add(entry));
  return () => {
    ofType.delete(entry);
  };
};
