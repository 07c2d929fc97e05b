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
        const { own, end } = forOneTransaction(queries);
        await queries.execute('BEGIN');
        try {
          const result = await inTime(work(own));
          end();
          await queries.execute('COMMIT');
          return result;
        } catch (error) {
          end();
          await queries.execute('ROLLBACK');
          throw error;
        }
      }),
  };
}

/** Queries that fail once their transaction is over: nothing of it may come later. */
function forOneTransaction(queries: Queries) {
  let isOpen = true;
  const during =
    <Args extends unknown[], Result>(query: (...args: Args) => Promise<Result>) =>
    async (...args: Args) => {
      if (!isOpen) throw new Error('The transaction is over');
      return query(...args);
    };
  const own: Queries = {
    execute: during(queries.execute),
    run: during(queries.run),
    all: during(queries.all),
    first: during(queries.first),
  };
  return {
    own,
    end() {
      isOpen = false;
    },
  };
}

/** Far more than any takes, unless it waits for a query that waits for its end. */
const LONGEST_TRANSACTION = 5_000;

async function inTime<T>(work: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(
      () => reject(new Error('The transaction waited for something outside of it')),
      LONGEST_TRANSACTION,
    );
  });
  try {
    return await Promise.race([work, limit]);
  } finally {
    clearTimeout(timer);
  }
}
