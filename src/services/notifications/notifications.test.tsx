/*
 * Runs the notification store, the state provider and the listener together against the app's
 * database. The first tests call the store functions and read the records back, while the later
 * ones render the hooks inside the provider and wait for the lists to follow each write. All tests
 * share one database, so it is emptied before each of them.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { loadSchemas, NotificationSchema } from '@/services/database';
import { resetSession } from '@/services/session-reset';
import {
  deleteNotifications,
  type IncomingNotification,
  listNotifications,
  markAllRead,
  markAsOpen,
  markAsOpenAndRead,
  NotificationsStateProvider,
  saveNotification,
  useNotifications,
  useNotificationsState,
} from '.';

/**
 * Gives seconds since the epoch, the unit of `ttl`, while `DAY` is in milliseconds for the timers.
 */
const inDays = (days: number) => Math.round(Date.now() / 1000) + days * 86_400;
const DAY = 86_400_000;

/**
 * Reads without a filter, so expired messages and those without data are included.
 */
const stored = async () => (await loadSchemas()).find(NotificationSchema);
const flags = async () =>
  Object.fromEntries((await stored()).map(({ uuid, open, read }) => [uuid, { open, read }]));

beforeEach(async () => {
  await (await loadSchemas()).write((writer) => writer.remove(NotificationSchema, {}));
});

const message = (uuid: string, data: IncomingNotification['data'] = {}): IncomingNotification => ({
  uuid,
  data,
  notification: { title: 'Olá', body: 'Mundo' },
});

it('lists what has not expired, newest first', async () => {
  // The two functions stay real so that asynchronous work that relies on them can go on while the
  // clock stands still.
  jest.useFakeTimers({
    now: new Date('2024-03-07T12:00:00Z'),
    doNotFake: ['nextTick', 'setImmediate'],
  });
  const past = inDays(-1);
  for (const [uuid, data] of Object.entries({
    old: { ttl: String(past) },
    first: { ttl: String(inDays(9)) },
    unreadable: { ttl: 'amanhã', authorizationNumber: 'x', sequencialNumber: '12' },
  })) {
    await saveNotification(message(uuid, data));
    // Each message gets its own `created_at`, so the order comes from the time and not from the
    // ids.
    jest.advanceTimersByTime(1000);
  }
  // Without data there is no expiry date to compare, so the message is stored but not listed.
  await saveNotification({ messageId: 'no-data', notification: { title: 'Olá' } });

  const listed = await listNotifications();
  expect(listed.map(({ uuid }) => uuid)).toEqual(['unreadable', 'first']);
  // 'x' is no number and becomes 0, while '12' becomes 12.
  expect(listed[0]?.data).toMatchObject({ authorizationNumber: 0, sequencialNumber: 12 });
  expect((await stored()).at(-1)).toMatchObject({
    uuid: 'no-data',
    data: null,
    notification: { title: 'Olá', body: '' },
  });

  // The unreadable `ttl` fell back to five days, which are over now; `first` was given nine.
  jest.advanceTimersByTime(5 * DAY);
  expect((await listNotifications()).map(({ uuid }) => uuid)).toEqual(['first']);
  jest.useRealTimers();
});

it('marks and deletes only the given messages', async () => {
  await saveNotification(message('a', { cardNumber: '1' }));
  // The quotes must be compared as plain text: marking card '1' as read must leave this message
  // unread.
  await saveNotification(message('b', { cardNumber: `1' OR '1'='1` }));
  await saveNotification(message('c', { cardNumber: '2', ttl: inDays(-1) }));

  await markAllRead('1');
  // An empty card number returns before any write.
  await markAllRead('');
  await markAsOpen({ uuid: 'b' });
  // `c` has expired, so `markAsOpen` passes over it.
  await markAsOpen({ uuid: 'c' });
  expect(await flags()).toEqual({
    a: { open: false, read: true },
    b: { open: true, read: false },
    c: { open: false, read: false },
  });

  // This goes by the id alone, so it also changes the expired `c`.
  await markAsOpenAndRead({ uuid: 'c' });
  // The new record has no `open` or `read` field, so saving the same id again keeps both marks.
  await saveNotification(message('c', { cardNumber: '2' }));
  expect((await flags()).c).toEqual({ open: true, read: true });

  await deleteNotifications([]);
  // The middle id matches no message as a whole, so `b` stays.
  await deleteNotifications(['a', `b' OR 'c`, 'c']);
  expect(Object.keys(await flags())).toEqual(['b']);
});

it("keeps the signed-in card's messages up to date once listening", async () => {
  await saveNotification(message('a', { cardNumber: '1' }));
  await saveNotification(message('b', { cardNumber: '2' }));
  // Both hooks run under one provider, so the listener fills the same state that the test reads.
  const { result } = renderHook(() => ({ state: useNotificationsState(), ...useNotifications() }), {
    wrapper: NotificationsStateProvider,
  });
  const shown = () => {
    const { data } = result.current.state[0];
    const names = (items: readonly { uuid: string }[]) => items.map(({ uuid }) => uuid).sort();
    return {
      device: names(data.allDeviceNotifications),
      user: names(data.userNotifications),
      unread: names(data.userUnreadNotifications),
    };
  };

  act(() => {
    result.current.state[1].saveUserCardNumber({ cardNumber: '1' });
    result.current.doStartToListenNotifications();
  });
  await waitFor(() => expect(shown()).toEqual({ device: ['a', 'b'], user: ['a'], unread: ['a'] }));

  await act(async () => {
    await saveNotification(message('c', { cardNumber: '1' }));
    // `c` is already saved and becomes read; `d` comes later and stays unread.
    await markAllRead('1');
    await saveNotification(message('d', { cardNumber: '1' }));
    await deleteNotifications(['b']);
  });
  await waitFor(() =>
    expect(shown()).toEqual({ device: ['a', 'c', 'd'], user: ['a', 'c', 'd'], unread: ['d'] }),
  );
  expect(result.current.state[0].loading).toBe(false);

  // Clearing the number alone doesn't empty the card's lists, unlike the session reset below.
  act(() => result.current.state[1].saveUserCardNumber({ cardNumber: '' }));
  expect(shown().user).toEqual(['a', 'c', 'd']);

  act(resetSession);
  expect(shown()).toEqual({ device: ['a', 'c', 'd'], user: [], unread: [] });
});

it('loses no message that arrives while the stored ones are first read', async () => {
  await saveNotification(message('a', { cardNumber: '1' }));
  const database = await loadSchemas();
  const find = database.find.bind(database);
  let finishFirstRead = () => {};
  // Only the first read is held back. It has its result before it waits, so that result lacks `b`.
  const firstRead = jest.spyOn(database, 'find').mockImplementationOnce(async (schema, query) => {
    const found = await find(schema, query);
    await new Promise<void>((resolve) => {
      finishFirstRead = resolve;
    });
    return found;
  });
  const { result } = renderHook(() => ({ state: useNotificationsState(), ...useNotifications() }), {
    wrapper: NotificationsStateProvider,
  });
  const shown = () => result.current.state[0].data.allDeviceNotifications;

  act(() => result.current.doStartToListenNotifications());
  await waitFor(() => expect(firstRead).toHaveBeenCalled());
  await act(async () => {
    await saveNotification(message('b', { cardNumber: '1' }));
    await markAllRead('1');
    // Reads end in the order in which they began, so all earlier reads have ended after this one.
    await listNotifications();
    // The listener now gets the old result with `a` alone, and then the waiting changes add `b`
    // and the read marks.
    finishFirstRead();
  });
  // `b` is first even if both were saved in the same millisecond, because the higher id then wins.
  await waitFor(() =>
    expect(shown()).toMatchObject([
      { uuid: 'b', read: true },
      { uuid: 'a', read: true },
    ]),
  );
});
