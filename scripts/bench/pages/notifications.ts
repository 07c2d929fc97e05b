import { sqlite } from '@/platform/sqlite';
import { loadSchemas, NotificationSchema } from '@/services/database';
import { getDateWithAddDays } from '@/services/dates';
import { notificationsParse } from '@/services/notifications/notificationsParse';
import { listNotifications, markAsOpenAndRead } from '@/services/notifications/store';

const CARDS = 50;

const fillNotifications = async (count = 5000) => {
  const database = await loadSchemas();
  await database.write(async (writer) => {
    await writer.remove(NotificationSchema, {});
    for (let index = 0; index < count; index++) {
      await writer.create(NotificationSchema, {
        uuid: String(index),
        created_at: new Date(),
        notification: { title: `Mensagem ${index}`, body: 'Seu benefício está disponível.' },
        data: { cardNumber: cardNumber(index % CARDS), expires_in: getDateWithAddDays(5) },
      });
    }
  });
};

/** How many milliseconds each action takes when it is the first action after the page has loaded. */
const measureNotifications = async () => {
  // Phones have SQLite built in. Browsers load it when the first database is opened.
  const loadingSqlite = await time(() => sqlite.open(':memory:'));
  const opening = await time(loadSchemas);
  const database = await loadSchemas();
  const ofOneCard = {
    filter: 'data.cardNumber = $0',
    values: [cardNumber(1)],
    sort: 'created_at',
    descending: true,
  };
  return {
    'opening the database': opening,
    "listing one card's": await time(() => database.find(NotificationSchema, ofOneCard)),
    'marking one read': await time(() => markAsOpenAndRead({ uuid: '1' })),
    'listing all, once behind the first screen': await time(async () =>
      notificationsParse(await listNotifications()),
    ),
    'loading SQLite itself, in browsers only': loadingSqlite,
  };
};

const cardNumber = (index: number) => String(60_000_000_000_000_000 + index * 100);

const time = async (work: () => Promise<unknown>) => {
  const start = performance.now();
  await work();
  return performance.now() - start;
};

// The benchmark calls these two functions, and loads the page again between the calls.
Object.assign(globalThis, { fillNotifications, measureNotifications });
