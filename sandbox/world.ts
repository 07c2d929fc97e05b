import { EventEmitter } from 'node:events';
import type { PushMessage } from '../src/platform/push-messaging/types';
import {
  initialDeviceState,
  type SimulatedDeviceState,
} from '../src/platform/simulated-device/types';
import type { PlannedAnswer } from './answers';
import { type Company, companies } from './data/companies';
import { type Person, people } from './data/people';
import { remoteConfig } from './data/remoteConfig';
import { Holds } from './holds';
import { Log } from './log';

/**
 * The state of one sandbox: what its services know and what was asked of them. Every handler gets
 * it, changes it in place, and `reset` makes all of it fresh. Nothing is shared between sandboxes.
 */
export interface World {
  /** Where this sandbox answers, such as "http://localhost:8090". */
  readonly origin: string;
  people: Person[];
  companies: Company[];
  /** Purpose ids that people have agreed to, by e-mail address or CPF. */
  consents: Map<string, Set<string>>;
  /** Remote configuration: every value is a text, as the real service keeps it. */
  config: Record<string, string>;
  /** What the app has put into cloud file storage, by path. */
  files: Map<string, { type: string; content: Buffer }>;
  /** How the next facial checks end. */
  liveness: LivenessPlan;
  /** The facial checks that the app has opened, by id. */
  livenessSessions: Map<string, LivenessSession>;
  /** The phone's side in the browser. */
  device: SimulatedDeviceState;
  /** What waits for the phone, which takes it away. */
  waiting: {
    /** Entries to write into its key-value store, at once if the app is open; null removes one. */
    stored: Record<string, string | null>;
    /** Push messages for the app's next start: those that arrived before, and the one that opens it. */
    background: PushMessage[];
    opening: PushMessage | null;
  };
  /** Answers that a test or developer has decided beforehand. */
  answers: PlannedAnswer[];
  /** Ids of tokens that were good for one use and are used. */
  usedTokens: Set<string>;
  /** Answers that a test holds back. */
  readonly holds: Holds;
  /** Number of the last news that a phone was told. */
  lastNews: number;
  log: Log;
  /** Tells services what was steered, as it happens. */
  events: EventEmitter<WorldEvents>;
  reset(): void;
}

interface WorldEvents {
  reset: [];
  /** `world.device` has changed. */
  device: [];
  /** `world.waiting.stored` has new entries. */
  stored: [];
  /** A key of the phone is pressed. */
  press: [key: 'back'];
  /** A push message arrives while the app is open. */
  push: [message: PushMessage];
  /** A facial check has its result, to be told over the socket. */
  liveness: [session: LivenessSession];
}

interface LivenessPlan {
  result: 'approved' | 'failed' | 'silent';
  by: 'socket' | 'poll';
}

export interface LivenessSession {
  id: string;
  document: string;
  callbackUri: string;
  flow: string;
  /** Set once the check is over. */
  approved?: 'APPROVED' | 'REPROVED';
}

export function createWorld(origin: string): World {
  const world: World = {
    origin,
    ...freshState(origin),
    holds: new Holds(),
    lastNews: 0,
    log: new Log(),
    events: new EventEmitter(),
    reset() {
      world.holds.endAll();
      Object.assign(world, freshState(origin));
      world.log.clear();
      world.events.emit('reset');
    },
  };
  world.events.setMaxListeners(0);
  return world;
}

const freshState = (
  origin: string,
  employers = companies(origin),
  everybody = people(employers),
): Omit<World, 'origin' | 'holds' | 'lastNews' | 'log' | 'events' | 'reset'> => ({
  people: everybody,
  companies: employers,
  consents: new Map(
    everybody.flatMap(({ email, consents }) =>
      consents.length > 0 ? [[email, new Set(consents)]] : [],
    ),
  ),
  config: remoteConfig(origin),
  files: new Map(),
  liveness: { result: 'approved', by: 'socket' },
  livenessSessions: new Map(),
  device: { ...initialDeviceState },
  waiting: { stored: {}, background: [], opening: null },
  answers: [],
  usedTokens: new Set(),
});

/**
 * Data that one domain keeps: made when it is first asked for, and anew after each reset.
 *
 *     const purchasesOf = worldData((world) => new Map(world.people.map(…)));
 */
export function worldData<Data>(create: (world: World) => Data): (world: World) => Data {
  const made = new WeakMap<object, Data>();
  return (world) => {
    const known = made.get(world.people);
    if (known !== undefined) return known;
    const data = create(world);
    made.set(world.people, data);
    return data;
  };
}
