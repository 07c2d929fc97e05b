/*
 * Puts sql.js behind the app's `Connection` type, so that queries run on a real SQL engine. Each
 * call creates its own empty database, whose content is gone after `remove`.
 */
import initSqlJs from 'sql.js';
import type { Connection, SqlRow, SqlValue } from '../src/platform/sqlite';

/** Opens an SQLite database in memory, which replaces the databases of phones and browsers. */
export async function openQueries(): Promise<Connection> {
  const { Database } = await initSqlJs();
  const database = new Database();

  async function all(sql: string, values: SqlValue[] = []) {
    // Preparing also binds the values. The statement holds memory outside the JavaScript heap
    // until `free` is called.
    const statement = database.prepare(sql, values);
    const rows: SqlRow[] = [];
    while (statement.step()) rows.push(statement.getAsObject());
    statement.free();
    return rows;
  }

  return {
    async execute(sql) {
      database.exec(sql);
    },
    all,
    first: async (sql, values) => (await all(sql, values))[0] ?? null,
    remove: async () => database.close(),
  };
}
