/*
 * Tests the stored queue that holds push messages until the running app can take them. Messages go
 * in through `enqueueBackgroundNotification` and come out through a single drain or a lasting
 * receiver. The cases cover the limit, calls that overlap, a handler that throws and unreadable
 * storage. They share one storage, which is cleared before each test.
 */
import { getItem, setItem } from '@/services/storage';
import {
  drainBackgroundNotifications,
  enqueueBackgroundNotification,
  receiveBackgroundNotifications,
} from './backgroundQueue';

/**
 * Has to equal the key the queue itself uses, because tests read and write the raw entry.
 */
const KEY = '@notifications_queue_v1';

beforeEach(() => localStorage.clear());

test('keeps the newest 50 messages in their order, also when they come at once', async () => {
  const ids = Array.from({ length: 60 }, (_, index) => `${index + 1}`);
  // Starts all 60 writes without waiting. If they overlapped, each could overwrite the other's
  // list and lose messages.
  await Promise.all(ids.map((messageId) => enqueueBackgroundNotification({ messageId })));

  const queue = await drainBackgroundNotifications();
  // With 60 ids and room for 50, the oldest ten go: "11" to "60" remain.
  expect(queue.map(({ messageId }) => messageId)).toEqual(ids.slice(10));
  expect(queue[0]).toMatchObject({ data: null, notification: null });
  // Emptying removes the entry instead of storing an empty list.
  expect(await getItem(KEY)).toBeNull();
});

test('a message that comes while the queue is emptied waits for the next time', async () => {
  await enqueueBackgroundNotification({ messageId: 'first' });
  // The drain is called first, so it takes only "first"; the write that overlaps it must neither
  // join that batch nor be deleted with it.
  const [taken] = await Promise.all([
    drainBackgroundNotifications(),
    enqueueBackgroundNotification({ messageId: 'second' }),
  ]);
  expect(taken).toMatchObject([{ messageId: 'first' }]);
  expect(await drainBackgroundNotifications()).toMatchObject([{ messageId: 'second' }]);
});

test('the running app gets stored messages, then each new one', async () => {
  const received: (string | undefined)[] = [];
  await enqueueBackgroundNotification({ messageId: 'stored' });
  const stop = receiveBackgroundNotifications(async ({ messageId }) => received.push(messageId));
  await enqueueBackgroundNotification({ messageId: 'new' });
  stop();
  // After `stop` a message is kept in storage for the next drain.
  await enqueueBackgroundNotification({ messageId: 'later' });
  expect(received).toEqual(['stored', 'new']);
  expect(await drainBackgroundNotifications()).toMatchObject([{ messageId: 'later' }]);
});

test('one message that cannot be handed on does not hold up the others', async () => {
  for (const messageId of ['1', '2', '3']) await enqueueBackgroundNotification({ messageId });
  const received: (string | undefined)[] = [];
  await drainBackgroundNotifications(async ({ messageId }) => {
    // Noted before the throw, so "2" counts as tried. The drain itself must not reject either.
    received.push(messageId);
    if (messageId === '2') throw new Error('refused');
  });
  expect(received).toEqual(['1', '2', '3']);
});

test.each(['no JSON', '{"not":"a list"}'])(
  'starts anew after the unreadable queue %s',
  async (text) => {
    // One text fails to parse, the other parses to an object instead of a list. Both must give way
    // to a new queue.
    await setItem(KEY, text);
    await enqueueBackgroundNotification({ messageId: 'new' });
    expect(await drainBackgroundNotifications()).toMatchObject([{ messageId: 'new' }]);
  },
);
