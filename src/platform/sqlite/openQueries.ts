import type { Queries, SqlRow } from './types';

/** Loads the library only when a database is first opened, because it is large in browsers. */
export async function openQueries(name: string): Promise<Queries> {
  const { openDatabaseAsync } = await import('expo-sqlite');
  const database = await openDatabaseAsync(name);
  return {
    execute: (sql) => database.execAsync(sql),
    run: async (sql, values = []) => (await database.runAsync(sql, values)).changes,
    all: (sql, values = []) => database.getAllAsync<SqlRow>(sql, values),
    first: (sql, values = []) => database.getFirstAsync<SqlRow>(sql, values),
  };
}
