import { once } from 'node:events';
import { STATUS_CODES } from 'node:http';
import { describeOperation } from './graphql';
import type { LogEntry } from './log';
import { HttpError, type Reply, type Request, type Route } from './router';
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

/**
 * Adds the request to the log, and answers it as planned or as the service does. Gives "lost" if the
 * connection fails, and nothing if the service has written the answer itself.
 */
export async function respond(
  route: Route,
  request: Request,
  world: World,
): Promise<Reply | 'lost' | undefined> {
  if (route.internal) return handle(route, request, world);
  if (!world.device.online) return 'lost';

  const { method, path, query, headers, body, response } = request;
  const graphql = describeOperation(request);
  const entry = world.log.record('request', {
    method,
    path,
    ...(query.size > 0 && { query: Object.fromEntries(query) }),
    ...(graphql
      ? { operation: graphql.names[0], variables: graphql.variables }
      : body.length > 0 && { body: readable(request) }),
    headers,
  });

  const planned = takePlannedAnswer(world, path, graphql?.names ?? []);
  if (planned) await waitAsPlanned(world, planned, entry, once(response, 'close'));
  const decided = planned && plannedReply(planned);
  // The log keeps this status if the service itself fails.
  entry.status = 500;
  const reply = decided ?? (await handle(route, { ...request, failing: planned?.failing }, world));
  const isHeard = reply !== 'lost' && !response.destroyed;
  entry.status = isHeard ? (reply?.status ?? 200) : 'no answer';
  return reply;
}

/** Lets the service answer, also if it refuses the request. */
async function handle(route: Route, request: Request, world: World): Promise<Reply | undefined> {
  try {
    return (await route.handle(request, world)) ?? undefined;
  } catch (failure) {
    if (!(failure instanceof HttpError)) throw failure;
    return { status: failure.status, body: failure.body };
  }
}

/** Finds the planned answer for a request, if there is one, and counts its use. */
function takePlannedAnswer(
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
async function waitAsPlanned(
  { holds }: World,
  { delay, hold }: PlannedAnswer,
  entry: LogEntry,
  isGivenUp: Promise<unknown>,
): Promise<void> {
  if (delay > 0) await new Promise((resolve) => setTimeout(resolve, delay));
  if (hold === undefined) return;
  entry.hold = hold;
  await holds.wait(hold, isGivenUp);
}

/** The planned reply. Undefined if only its time was planned and the service itself answers. */
function plannedReply(answer: PlannedAnswer): Reply | 'lost' | undefined {
  const { status, errors, data, drop } = answer;
  if (drop) return 'lost';
  if (status === undefined && errors === undefined && data === undefined) return undefined;
  if (errors !== undefined) return { status, body: { errors, data: data ?? null } };
  if (data !== undefined) return { status, body: answer.operation ? { data } : data };
  return { status, body: { message: STATUS_CODES[status ?? 200] ?? 'Unknown status' } };
}

const matches = (pattern: string, path: string): boolean =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;

/** Prepares a request's body for the log: JSON and forms as records, other texts without changes. */
function readable({ headers, body }: Request): unknown {
  const type = headers['content-type'] ?? '';
  const text = body.toString('utf8');
  if (type.includes('x-www-form-urlencoded')) return Object.fromEntries(new URLSearchParams(text));
  try {
    return JSON.parse(text);
  } catch {
    return type.startsWith('text/') ? text : `${body.length} bytes`;
  }
}
