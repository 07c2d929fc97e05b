import { createDatabase } from './database';
import { openQueries } from './openQueries';
import type { Database, Sqlite } from './types';

export type { Connection, Database, Queries, SqlRow, SqlValue } from './types';

/** The library runs on phones and in browsers alike. */
export const sqlite: Sqlite = {
  open(name) {
    const open = databases.get(name) ?? openQueries(name).then(createDatabase);
    databases.set(name, open);
    // If opening fails, the next call tries again.
    open.catch(() => databases.delete(name));
    return open;
  },
  async remove(name) {
    const open = databases.get(name);
    databases.delete(name);
    await (await open)?.remove();
  },
};

const databases = new Map<string, Promise<Database>>();
