import type { Database, Queries } from './types';

/** Queries run one after another, so that none slips into a transaction of someone else's. */
export function createDatabase(queries: Queries): Database {
  let last: Promise<unknown> = Promise.resolve();

  function queue<T>(work: () => Promise<T>): Promise<T> {
    const result = last.then(work);
    last = result.catch(() => undefined);
    return result;
  }

  return {
    execute: (sql) => queue(() => queries.execute(sql)),
    run: (sql, values) => queue(() => queries.run(sql, values)),
    all: (sql, values) => queue(() => queries.all(sql, values)),
    first: (sql, values) => queue(() => queries.first(sql, values)),
    transaction: (work) =>
      queue(async () => {
        await queries.execute('BEGIN');
        try {
          const result = await work(queries);
          await queries.execute('COMMIT');
          return result;
        } catch (error) {
          await queries.execute('ROLLBACK');
          throw error;
        }
      }),
  };
}
