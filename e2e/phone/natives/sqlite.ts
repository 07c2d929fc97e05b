/*
 * Runs the app's SQL in memory with sql.js, in databases that the phone's stores keep by path. A
 * Database needs initAsync before it can run or prepare SQL. prepareAsync fills a Statement,
 * runAsync then binds the values and takes the first row, and getAllAsync takes the remaining
 * rows. Closing a database leaves its content in the stores.
 */
import initSqlite, { type Statement as Prepared, type SqlValue } from 'sql.js';
import type { Engine } from '../Engine';
import type { Phone } from '../Phone';
import type { Natives } from '.';

/** Expo's SQLite module. It uses an SQLite that runs in Node.js. */
export function sqliteModules({ stores }: Phone, engine: Engine): Natives {
  const open = new Set<string>();

  class Database {
    constructor(readonly path: string) {}

    private get opened() {
      const database = stores.databases.get(this.path);
      if (!database) throw new Error(`The database ${this.path} is not open`);
      return database;
    }

    async initAsync() {
      const { Database: Sqlite } = await sqlite;
      // Keeps a database that exists already, so opening a path again finds its earlier tables.
      if (!stores.databases.has(this.path)) stores.databases.set(this.path, new Sqlite());
      open.add(this.path);
    }
    async execAsync(sql: string) {
      this.opened.exec(sql);
    }
    async prepareAsync(statement: Statement, sql: string) {
      statement.prepared = this.opened.prepare(sql);
    }
    async closeAsync() {
      open.delete(this.path);
    }
    changes() {
      return this.opened.getRowsModified();
    }
  }

  class Statement {
    prepared?: Prepared;
    private hasMore = false;

    async runAsync(database: Database, texts: Bound, bytes: Bound) {
      // The keys are positions, so { 1: 'a', 3: 'b' } and { 2: bytes } are bound as 'a', bytes,
      // 'b'.
      const values = Object.entries({ ...texts, ...bytes })
        .sort(([one], [other]) => Number(one) - Number(other))
        .map(([, value]) => value);
      for (const value of values) {
        if (value === undefined) throw new Error('SQLite takes no undefined');
      }
      this.prepared?.bind(values);
      // The first step executes the statement, so it must come before the changes are counted.
      const first = this.next();
      return { lastInsertRowId: 0, changes: database.changes(), firstRowValues: first ?? [] };
    }
    async getAllAsync() {
      const rows: SqlValue[][] = [];
      // Continues after the row that runAsync gave: of three rows, two come from here. Without a
      // first row, the result is empty.
      while (this.hasMore) {
        const row = this.next();
        if (row) rows.push(row);
      }
      return rows;
    }
    async getColumnNamesAsync() {
      return this.prepared?.getColumnNames();
    }
    async finalizeAsync() {
      this.prepared?.free();
    }

    private next(): SqlValue[] | null {
      this.hasMore = this.prepared?.step() ?? false;
      return this.hasMore ? (this.prepared?.get() ?? null) : null;
    }
  }

  return {
    expo: {
      ExpoSQLite: {
        NativeDatabase: engine.shareClass(Database, 'expo.SharedObject'),
        NativeStatement: engine.shareClass(Statement, 'expo.SharedObject'),
        defaultDatabaseDirectory: '/databases',
        bundledExtensions: {},
        ensureDatabasePathExistsAsync: async () => undefined,
        async deleteDatabaseAsync(path: string) {
          // Deleting fails for a path that is still open, and also for one that was never stored.
          if (open.has(path)) throw new Error(`The database ${path} is still open`);
          if (!stores.databases.delete(path)) throw new Error(`There is no database ${path}`);
        },
      },
    },
  };
}

type Bound = Record<string, SqlValue>;

const sqlite = initSqlite();
