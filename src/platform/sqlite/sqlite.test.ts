/*
 * Tests how transactions and single queries share one queue. Each test uses a database name of its
 * own, and starts its transaction without awaiting it, so that another query or simulated time can
 * come in between.
 */
import { sqlite } from '@/platform/sqlite';

test('a transaction is all or nothing, and no other query slips into it', async () => {
  const database = await sqlite.open('bank');
  await database.execute('CREATE TABLE account (name TEXT PRIMARY KEY, balance REAL)');

  const failing = database.transaction(async ({ all }) => {
    await all('INSERT INTO account VALUES (?, ?)', ['Ana', 10]);
    throw new Error('No');
  });
  // Waits in the queue until the rollback is done, so Ana's row goes and Bia's stays.
  const meanwhile = database.all('INSERT INTO account VALUES (?, ?)', ['Bia', 7.5]);

  await expect(failing).rejects.toThrow('No');
  await meanwhile;
  expect(await database.all('SELECT * FROM account')).toEqual([{ name: 'Bia', balance: 7.5 }]);
  expect(
    await (await sqlite.open('bank')).first('SELECT * FROM account WHERE name = ?', ['Ana']),
  ).toBeNull();
});

test('a transaction that waits for the database itself fails, and blocks nobody for good', async () => {
  const database = await sqlite.open('shop');
  await database.execute('CREATE TABLE sale (name TEXT)');
  // Must come before the transaction, whose timer is then a simulated one.
  jest.useFakeTimers();
  const late = jest.fn();
  const waiting = database.transaction(async ({ all }) => {
    await all('INSERT INTO sale VALUES (?)', ['within']);
    // This query is queued behind the transaction that awaits it, so neither moves until the timer
    // fires after 5,000 ms.
    await database.all('SELECT * FROM sale');
    await all('INSERT INTO sale VALUES (?)', ['afterwards']).catch(late);
  });
  // Attached before the time advances, so that the rejection already has a handler.
  const failing = expect(waiting).rejects.toThrow('waited for something outside');
  await jest.advanceTimersByTimeAsync(5_000);
  jest.useRealTimers();

  await failing;
  expect(await database.all('SELECT * FROM sale')).toEqual([]);
  expect(late).toHaveBeenCalled();
});

test('a long transaction goes on as long as its queries follow each other', async () => {
  const database = await sqlite.open('archive');
  await database.execute('CREATE TABLE message (id INTEGER)');
  jest.useFakeTimers();
  const writing = database.transaction(async ({ all }) => {
    for (const id of [1, 2, 3]) {
      // Each insert restarts the timer of 5,000 ms, so three pauses of 3,000 ms pass, although
      // together they take 9,000.
      await new Promise((resolve) => setTimeout(resolve, 3_000));
      await all('INSERT INTO message VALUES (?)', [id]);
    }
  });
  for (let second = 0; second < 10; second++) await jest.advanceTimersByTimeAsync(1_000);
  jest.useRealTimers();

  await writing;
  expect(await database.all('SELECT * FROM message')).toHaveLength(3);
});
