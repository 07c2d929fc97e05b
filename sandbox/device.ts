/*
 * Links the simulated phone to the sandbox in both directions. One route keeps a stream of
 * server-sent events open and passes on changes in `world` as they are announced on
 * `world.events`. The other takes the phone's reports and writes them to the log. News that came
 * up while no phone was connected lies in `world.waiting` until a stream takes it.
 */
import type { DeviceNews, DeviceReport } from '../src/platform/simulated-device/types';
import { HttpError, isRecord, type Request, type Route } from './router';
import type { World } from './world';

/** The sandbox's part of the simulated phone that the app uses in browsers. */
export const deviceRoutes: Route[] = [
  { method: 'GET', path: '/device/events', internal: true, handle: sendNews },
  {
    method: 'POST',
    path: '/device/reports',
    internal: true,
    // `reportsIn` checks the whole list before the loop starts, so one bad report means that none
    // of them is recorded.
    handle({ body }, { log }) {
      for (const { kind, ...details } of reportsIn(body)) log.record(kind, details);
      return { status: 204 };
    },
  },
];

/** Sends the phone its state and its push messages for as long as the app is open. */
function sendNews({ response, headers }: Request, world: World): void {
  const { events, waiting } = world;
  response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });

  // When a browser connects again, it names the last news that it got. A start of the app has none.
  const isStart = headers['last-event-id'] === undefined;
  // The opening message is taken only on a start. On a reconnect it stays in `waiting`, while
  // stored and background news is handed over either way.
  tell({
    state: world.device,
    stored: takeStored(world),
    ...takeBackground(waiting),
    ...(isStart && { openingMessage: takeOpening(waiting) }),
  });

  const onState = () => tell({ state: world.device });
  const onStored = () => tell({ stored: takeStored(world) });
  const onPush = (message: DeviceNews['message']) => tell({ message });
  const onBackground = () => tell(takeBackground(waiting));
  const onPress = (pressed: DeviceNews['pressed']) => tell({ pressed });
  events.on('device', onState).on('reset', onState).on('stored', onStored);
  events.on('push', onPush).on('background', onBackground).on('press', onPress);
  // `off` needs the same function objects that were given to `on`, hence the named constants.
  // Without this, closed streams would keep being written to.
  response.once('close', () => {
    events.off('device', onState).off('reset', onState).off('stored', onStored);
    events.off('push', onPush).off('background', onBackground).off('press', onPress);
  });

  function tell(news: DeviceNews) {
    // The counter belongs to the world, so ids keep rising across streams. The browser returns the
    // last one as `last-event-id`, and the blank line ends the event.
    world.lastNews += 1;
    response.write(`id: ${world.lastNews}\ndata: ${JSON.stringify(news)}\n\n`);
  }
}

function takeStored({ waiting }: World): DeviceNews['stored'] {
  const { stored } = waiting;
  // A new object is put in place instead of emptying the old one, which the caller still has to
  // send.
  waiting.stored = {};
  return stored;
}

function takeBackground(waiting: World['waiting']): DeviceNews {
  const { background } = waiting;
  waiting.background = [];
  return { backgroundMessages: background };
}

function takeOpening(waiting: World['waiting']): DeviceNews['openingMessage'] {
  const { opening } = waiting;
  waiting.opening = null;
  // `undefined` makes `JSON.stringify` leave the member out, where `null` would be sent.
  return opening ?? undefined;
}

function reportsIn(body: Buffer): DeviceReport[] {
  const reports: unknown = JSON.parse(body.toString('utf8'));
  if (!Array.isArray(reports) || !reports.every(isReport)) {
    throw new HttpError(400, 'The body must be a list of reports, each with its kind');
  }
  return reports;
}

function isReport(value: unknown): value is DeviceReport {
  return isRecord(value) && typeof value.kind === 'string';
}
