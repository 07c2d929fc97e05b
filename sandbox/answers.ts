import { STATUS_CODES } from 'node:http';
import type { LogEntry } from './log';
import type { Reply } from './router';
import type { World } from './world';

/** What the next answers of one operation are to be, instead of the service's own. */
export interface PlannedAnswer {
  /** A GraphQL operation's name or its first field. */
  operation?: string;
  /** The path of any other request; a `*` at its end stands for anything. */
  path?: string;
  /** Requests that are still answered normally before. */
  skip: number;
  /** Answers that are left. */
  times: number;
  /** Milliseconds before the answer. */
  delay: number;
  /** Name of the hold that keeps the answer back until a test lets it go. */
  hold?: string;
  status?: number;
  /** GraphQL errors. */
  errors?: unknown[];
  /** The answer's data: that of a GraphQL answer, or the whole JSON body. */
  data?: unknown;
  /** The connection ends without an answer. */
  drop: boolean;
}

/** Takes the planned answer for a request, if there is one, and counts it. */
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

/** Waits as long as was planned, or until whoever asked has given up. */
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

/** The reply that was planned, or nothing when only its time was: then the service answers. */
export function plannedReply(answer: PlannedAnswer): Reply | undefined {
  const { status, errors, data } = answer;
  if (status === undefined && errors === undefined && data === undefined) return undefined;
  if (errors !== undefined) return { status, body: { errors, data: data ?? null } };
  if (data !== undefined) return { status, body: answer.operation ? { data } : data };
  return { status, body: { message: STATUS_CODES[status ?? 200] ?? 'Unknown status' } };
}

const matches = (pattern: string, path: string): boolean =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;
