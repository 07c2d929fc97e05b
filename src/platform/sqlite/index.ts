import { createDatabase } from './database';
import { openQueries } from './openQueries';
import type { Database, Sqlite } from './types';

export type { Database, Queries, SqlRow, SqlValue } from './types';

/** The library runs on phones and in browsers alike. */
export const sqlite: Sqlite = {
  open(name) {
    const open = databases.get(name) ?? openQueries(name).then(createDatabase);
    databases.set(name, open);
    // A failed opening is tried again at the next call.
    open.catch(() => databases.delete(name));
    return open;
  },
};

const databases = new Map<string, Promise<Database>>();
