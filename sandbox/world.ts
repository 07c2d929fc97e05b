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
 * The state of a sandbox: the data of its services, and the log of their requests. Handlers get it and
 * change it directly. `reset` restores the first state. Sandboxes share nothing.
 */
export interface World {
  /** The address of this sandbox, such as "http://localhost:8090". */
  readonly origin: string;
  people: Person[];
  companies: Company[];
  /** The ids of the purposes to which people have agreed, by their e-mail address or CPF. */
  consents: Map<string, Set<string>>;
  /** The remote configuration. Every value is a text, as in the real service. */
  config: Record<string, string>;
  /** The phone's messaging token. Messages for any other token are lost. */
  messagingToken: string;
  /** The files that the app has uploaded to the cloud storage, by path. */
  files: Map<string, { type: string; content: Buffer }>;
  /** The results of the next facial checks. */
  liveness: LivenessPlan;
  /** The facial checks that the app has opened, by id. */
  livenessSessions: Map<string, LivenessSession>;
  /** The state of the simulated phone. */
  device: SimulatedDeviceState;
  /** News that the phone has not got yet. */
  waiting: {
    /** Entries to write into the phone's key-value store. Null removes an entry. */
    stored: Record<string, string | null>;
    /** Push messages that come while the app is in the background or closed. */
    background: PushMessage[];
    /** The push message that opens the app at its next start. */
    opening: PushMessage | null;
  };
  /** Answers that a test or a developer has planned. */
  answers: PlannedAnswer[];
  /** The ids of used tokens that can't be used again. */
  usedTokens: Set<string>;
  /** Answers that a test holds back. */
  readonly holds: Holds;
  /** The number of the last news that was sent to a phone. */
  lastNews: number;
  log: Log;
  /** Events that tell services about changes by the control requests. */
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
  /** `world.waiting.background` has a new message. */
  background: [];
  /** A facial check has its result, which has to be sent over the socket. */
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
  /** The result; undefined until the check is over. */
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
  messagingToken: 'simulated-device-token',
  files: new Map(),
  liveness: { result: 'approved', by: 'socket' },
  livenessSessions: new Map(),
  device: { ...initialDeviceState },
  waiting: { stored: {}, background: [], opening: null },
  answers: [],
  usedTokens: new Set(),
});

/**
 * Creates the data of a domain when they are first needed, and again after each reset.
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
