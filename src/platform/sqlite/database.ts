import type { Connection, Database, Queries } from './types';

/** Runs the queries one after the other, so that no other query becomes part of a transaction. */
export function createDatabase(queries: Connection): Database {
  let last: Promise<unknown> = Promise.resolve();

  function queue<T>(work: () => Promise<T>): Promise<T> {
    const result = last.then(work);
    last = result.catch(() => undefined);
    return result;
  }

  return {
    execute: (sql) => queue(() => queries.execute(sql)),
    all: (sql, values) => queue(() => queries.all(sql, values)),
    first: (sql, values) => queue(() => queries.first(sql, values)),
    remove: () => queue(() => queries.remove()),
    transaction: (work) =>
      queue(async () => {
        await queries.execute('BEGIN');
        const { own, stuck, end } = forOneTransaction(queries);
        try {
          const result = await Promise.race([work(own), stuck]);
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

/** Much longer than any query takes, and than the code between two queries. */
const LONGEST_PAUSE = 5_000;

/**
 * The queries of one transaction. They fail after its end, so that no late query runs outside of it.
 * `stuck` fails after a long time without a query: the transaction then waits for a query that itself
 * waits for the end of the transaction.
 */
function forOneTransaction(queries: Queries) {
  let isOpen = true;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let giveUp = (_reason: Error) => {};
  const stuck = new Promise<never>((_, reject) => {
    giveUp = reject;
  });
  const waitForNext = () => {
    clearTimeout(timer);
    timer = setTimeout(
      () => giveUp(new Error('The transaction waited for something outside of it')),
      LONGEST_PAUSE,
    );
  };
  waitForNext();

  const during =
    <Args extends unknown[], Result>(query: (...args: Args) => Promise<Result>) =>
    async (...args: Args) => {
      if (!isOpen) throw new Error('The transaction is over');
      waitForNext();
      return query(...args);
    };
  const own: Queries = {
    execute: during(queries.execute),
    all: during(queries.all),
    first: during(queries.first),
  };
  return {
    own,
    stuck,
    end() {
      isOpen = false;
      clearTimeout(timer);
    },
  };
}
