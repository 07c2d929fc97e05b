import type { IncomingHttpHeaders, ServerResponse } from 'node:http';
import type { World } from './world';

/**
 * The address of a service. A file exports the routes of a service:
 *
 *     export const probe: Route[] = [
 *       { method: 'GET', path: '/probe', handle: () => ({ status: 204 }) },
 *     ];
 *
 * A path can have parameters (`/device/files/:name`). It can end with `/*`, whose text is `params.rest`.
 */
export interface Route {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  path: string;
  /** Answers the request. Gives nothing if it has written to `request.response` itself. */
  // biome-ignore lint/suspicious/noConfusingVoidType: a handler that writes itself returns nothing
  handle(request: Request, world: World): Reply | void | Promise<Reply | void>;
  /**
   * True for routes of the simulated phone and the controls, which are no outside services. They also work
   * while the phone is offline, ignore planned answers, and are not in the log.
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
  /** The paths of GraphQL fields that a test or a developer lets fail. */
  failing?: readonly string[];
  /** For answers that stay open, such as server-sent events. */
  response: ServerResponse;
}

/** An answer. Texts and buffers are sent without changes, other bodies as JSON. The default status is 200. */
export interface Reply {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
}

/** Throw it in a handler to answer with this status and message. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly body: unknown = { message },
  ) {
    super(message);
  }
}

/** Reads the request's body as a JSON object. Refuses other bodies, as a real server does. */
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

/** Finds the route and its parameters for a request. Answers 405 if only the method is wrong. */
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
