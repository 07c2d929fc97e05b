import { EventEmitter } from 'node:events';
import type { PlannedAnswer } from './answers';
import { type Company, companies } from './data/companies';
import { type Person, people } from './data/people';
import { remoteConfig } from './data/remoteConfig';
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
  /** Remote configuration: every value is a text, as the real service keeps it. */
  config: Record<string, string>;
  /** How the next facial checks end. */
  liveness: LivenessPlan;
  /** The facial checks that the app has opened, by id. */
  livenessSessions: Map<string, LivenessSession>;
  /** The phone's side in the browser. */
  device: DeviceState;
  /** Answers that a test or developer has decided beforehand. */
  answers: PlannedAnswer[];
  /** Ids of tokens that were good for one use and are used. */
  usedTokens: Set<string>;
  log: Log;
  /** Tells services what was steered, as it happens. */
  events: EventEmitter<WorldEvents>;
  reset(): void;
}

export interface WorldEvents {
  reset: [];
  /** Remote configuration has changed. */
  config: [];
  /** Members of the device's state that have just changed, also in `world.device`. */
  device: [changes: Partial<DeviceState>];
  push: [push: Push];
  /** A facial check has its result, to be told over the socket. */
  liveness: [session: LivenessSession];
}

export interface DeviceState {
  online: boolean;
  biometrics: 'pass' | 'refuse' | 'none';
  /** The next picture taken or picked: a data address; null = the user cancels. */
  picture: string | null;
  /** The next code that the camera reads. */
  code: string | null;
  /** The next document picked: a data address; null = the user cancels. */
  document: string | null;
  position: { latitude: number; longitude: number } | null;
  /** Whether the user grants push, camera and location when asked. */
  permissions: 'grant' | 'deny';
  /** Entries to write into the phone's key-value store; null removes one. */
  stored: Record<string, string | null>;
}

export interface Push {
  message: Record<string, unknown>;
  /** The app is open, is asleep until its next start, or is started by the message. */
  when: 'foreground' | 'background' | 'opens';
}

export interface LivenessPlan {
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
    ...freshState(),
    log: new Log(),
    events: new EventEmitter(),
    reset() {
      Object.assign(world, freshState());
      world.log.clear();
      world.events.emit('reset');
    },
  };
  world.events.setMaxListeners(0);
  return world;
}

const freshState = (
  employers = companies(),
): Omit<World, 'origin' | 'log' | 'events' | 'reset'> => ({
  people: people(employers),
  companies: employers,
  config: remoteConfig(),
  liveness: { result: 'approved', by: 'socket' },
  livenessSessions: new Map(),
  device: {
    online: true,
    biometrics: 'pass',
    picture: null,
    code: null,
    document: null,
    position: { latitude: -23.5614, longitude: -46.6559 },
    permissions: 'grant',
    stored: {},
  },
  answers: [],
  usedTokens: new Set(),
});
