/*
 * Registers phones in two steps: the key gives a token for ten minutes, and with this token a
 * phone registers for a card. The registration itself isn't stored. If the phone is the one in
 * `world.messagingToken`, the messages of the people with this card go out at once as `push`
 * events on `world.events`.
 */
import type { PushMessage } from '../../src/platform/push-messaging/types';
import { HttpError, jsonBody, type Route } from '../router';
import { sandboxSettings } from '../settings';
import { bearer, checkToken, issueToken } from '../tokens';
import type { World } from '../world';
import { profileOfCard } from './accounts';

const { PUSH_SERVER_KEY: key } = sandboxSettings('');

/** The push server, where phones are registered for the messages of a card. */
export const pushRoutes: Route[] = [
  {
    method: 'POST',
    path: '/push/auth',
    handle(request) {
      if (jsonBody(request).Key !== key)
        throw new HttpError(401, 'Unknown key', refusal('Unknown key'));
      return { body: { token: issueToken('push', {}, 600) } };
    },
  },
  {
    method: 'POST',
    path: '/push/device',
    handle(request, world) {
      if (!('claims' in checkToken('push', bearer(request.headers.authorization)))) {
        throw new HttpError(401, 'Unauthorized', refusal('Unauthorized'));
      }
      const device = jsonBody(request);
      const problem = problemOf(device);
      if (problem) throw new HttpError(400, problem, refusal(problem));
      // Other phones get the same 201, but no messages are emitted for them.
      if (device.deviceId === world.messagingToken) {
        for (const message of messagesFor(String(device.card), world)) {
          world.events.emit('push', message);
        }
      }
      return { status: 201, body: { registered: true } };
    },
  },
];

/**
 * Copies each message and its `data` to add the card number, so the world's own messages stay
 * unchanged.
 */
const messagesFor = (cardNumber: string, { people }: World): PushMessage[] =>
  people
    .filter((person) => profileOfCard(person, cardNumber))
    .flatMap(({ messages = [] }) => messages)
    .map((message) => ({ ...message, data: { ...message.data, cardNumber } }));

/**
 * All of these are required as texts, even `channels`, which holds a list written as JSON.
 */
const texts = [
  'projectCode',
  'card',
  'userEmail',
  'deviceId',
  'deviceName',
  'deviceOs',
  'appVersionCode',
  'appVersion',
  'channels',
];

/**
 * Gives the first problem, or undefined if the device is accepted. `balanceAccountGroupsId` may be
 * absent, and its value isn't checked.
 */
function problemOf(device: Record<string, unknown>): string | undefined {
  const missing = texts.find((name) => typeof device[name] !== 'string');
  if (missing) return `${missing} must be a text`;
  const unknown = Object.keys(device).find(
    (name) => !texts.includes(name) && name !== 'balanceAccountGroupsId',
  );
  if (unknown) return `${unknown} is unknown`;
  // The text `["news"]` passes and so does `[]`, while `news` isn't JSON and `{}` isn't a list.
  const channels = parse(String(device.channels));
  const areNames = Array.isArray(channels) && channels.every((name) => typeof name === 'string');
  return areNames ? undefined : 'channels must be the JSON text of a list of names';
}

/**
 * JSON has no undefined, so this result can't be confused with a parsed value.
 */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const refusal = (text: string) => ({ Message: text });
