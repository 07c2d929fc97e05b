import type { IncomingHttpHeaders, ServerResponse } from 'node:http';
import type { World } from './world';

/**
 * A service is one file that exports its routes:
 *
 *     export const probe: Route[] = [
 *       { method: 'GET', path: '/probe', handle: () => ({ status: 204 }) },
 *     ];
 *
 * A path may hold parameters (`/device/files/:name`) and may end in `/*`, which is `params.rest`.
 */
export interface Route {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  path: string;
  /** Answers the request; without an answer the handler has written to `request.response` itself. */
  // biome-ignore lint/suspicious/noConfusingVoidType: a handler that writes itself returns nothing
  handle(request: Request, world: World): Reply | void | Promise<Reply | void>;
  /**
   * Part of the simulated phone or of the controls, not an outside service: reached while the phone
   * is offline, too, never failed by a planned answer, and left out of the log of requests.
   */
  internal?: boolean;
}

export interface Request {
  method: string;
  path: string;
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  body: Buffer;
  /** For answers that go on, such as server-sent events. */
  response: ServerResponse;
}

/** A text or buffer goes out as it is, anything else as JSON. The status is 200 unless given. */
export interface Reply {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
}

/** Thrown by a handler to end the request with this status and message. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly body: unknown = { message },
  ) {
    super(message);
  }
}

/** The request's body as a JSON object; anything else is refused as a real server does. */
export function jsonBody(request: Request): Record<string, unknown> {
  if (!request.headers['content-type']?.includes('application/json')) {
    throw new HttpError(415, 'Content-Type must be application/json');
  }
  let value: unknown;
  try {
    value = JSON.parse(request.body.toString('utf8'));
  } catch {
    throw new HttpError(400, 'The body is not valid JSON');
  }
  if (!isRecord(value)) throw new HttpError(400, 'The body must be a JSON object');
  return value;
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export const htmlPage = (html: string): Reply => ({
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: html,
});

/** Finds the route for a request, with its parameters; one that answers other methods gives 405. */
export function findRoute(
  routes: readonly Route[],
  method: string,
  path: string,
): { route: Route; params: Record<string, string> } | 'wrong method' | undefined {
  let wrongMethod = false;
  for (const route of routes) {
    const params = matchPath(route.path, path);
    if (!params) continue;
    if (route.method === method) return { route, params };
    wrongMethod = true;
  }
  return wrongMethod ? 'wrong method' : undefined;
}

function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const given = path.split('/');
  const wanted = pattern.split('/');
  const params: Record<string, string> = {};
  for (const [at, part] of wanted.entries()) {
    if (part === '*') return { ...params, rest: decode(given.slice(at).join('/')) };
    const text = given[at];
    if (part.startsWith(':') && text) params[part.slice(1)] = decode(text);
    else if (part !== text) return undefined;
  }
  return given.length === wanted.length ? params : undefined;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
