import { STATUS_CODES } from 'node:http';
import type { LogEntry } from './log';
import type { Reply } from './router';
import type { World } from './world';

/** Decides the next answers to an operation, in place of the service's own. */
export interface PlannedAnswer {
  /** A GraphQL operation's name or its first field. */
  operation?: string;
  /** The path of a request that is not GraphQL. A `*` at its end matches everything. */
  path?: string;
  /** How many requests are answered normally before. */
  skip: number;
  /** For how many more requests it is used. */
  times: number;
  /** How many milliseconds the answer is delayed. */
  delay: number;
  /** Name of the hold that keeps the answer back until a test lets it go. */
  hold?: string;
  status?: number;
  /** The GraphQL errors of the answer. Its data are null if none are given. */
  errors?: unknown[];
  /** The `data` of a GraphQL answer, or the whole JSON body of another one. */
  data?: unknown;
  /** Fields that fail in the service's own GraphQL answer, such as "profiles.0.company". */
  failing?: string[];
  /** Ends the connection without an answer. */
  drop: boolean;
}

/** Finds the planned answer for a request, if there is one, and counts its use. */
export function takePlannedAnswer(
  world: World,
  path: string,
  operations: readonly string[],
): PlannedAnswer | undefined {
  const planned = world.answers.find(
    (answer) =>
      (answer.operation !== undefined && operations.includes(answer.operation)) ||
      (answer.path !== undefined && matches(answer.path, path)),
  );
  if (!planned) return undefined;
  if (planned.skip > 0) {
    planned.skip -= 1;
    return undefined;
  }
  planned.times -= 1;
  if (planned.times <= 0) world.answers = world.answers.filter((answer) => answer !== planned);
  return planned;
}

/** Waits as long as planned, or until the app cancels the request. */
export async function waitAsPlanned(
  { holds }: World,
  { delay, hold }: PlannedAnswer,
  entry: LogEntry,
  isGivenUp?: Promise<unknown>,
): Promise<void> {
  if (delay > 0) await new Promise((resolve) => setTimeout(resolve, delay));
  if (hold === undefined) return;
  entry.hold = hold;
  await holds.wait(hold, isGivenUp);
}

/** The planned reply. Undefined if only its time was planned and the service itself answers. */
export function plannedReply(answer: PlannedAnswer): Reply | undefined {
  const { status, errors, data } = answer;
  if (status === undefined && errors === undefined && data === undefined) return undefined;
  if (errors !== undefined) return { status, body: { errors, data: data ?? null } };
  if (data !== undefined) return { status, body: answer.operation ? { data } : data };
  return { status, body: { message: STATUS_CODES[status ?? 200] ?? 'Unknown status' } };
}

const matches = (pattern: string, path: string): boolean =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;
