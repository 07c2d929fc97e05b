import type { Connection, SqlRow } from './types';

/** Loads the library only when a database is first opened, because it is large in browsers. */
export async function openQueries(name: string): Promise<Connection> {
  const { deleteDatabaseAsync, openDatabaseAsync } = await import('expo-sqlite');
  const database = await openDatabaseAsync(name);
  return {
    execute: (sql) => database.execAsync(sql),
    all: (sql, values = []) => database.getAllAsync<SqlRow>(sql, values),
    first: (sql, values = []) => database.getFirstAsync<SqlRow>(sql, values),
    async remove() {
      // A damaged database may not be closed properly, but then it can still be deleted.
      await database.closeAsync().catch(() => undefined);
      await deleteDatabaseAsync(name);
    },
  };
}
