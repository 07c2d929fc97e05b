import { IncomingMessage, ServerResponse } from 'node:http';
import { Socket } from 'node:net';
import { waitFor } from '@testing-library/react-native';
import { SandboxControl } from '../e2e/SandboxControl';
import { respond } from '../sandbox/answers';
import { describeOperation } from '../sandbox/graphql';
import { findRoute, type Reply, type Request } from '../sandbox/router';
import { routes } from '../sandbox/routes';
import { createWorld, type World } from '../sandbox/world';
import { turns } from './turns';

export type Answer = () => Promise<Response>;

/** Lets a test delay or change the answer to a request. `name` is the request's name from `nameOf`. */
export type Interference = (name: string, answer: Answer) => Promise<Response>;

/**
 * Steers the services, which run in the process of the test. It works as in end-to-end tests, but its log
 * lacks what the app does with the phone, such as events and alerts. That is in `simulatedDevice.reports`.
 */
export const sandbox = new SandboxControl('http://sandbox.test', {
  settle: turns,
  until: async (hasCome, what) => {
    await waitFor(async () => {
      if (!(await hasCome())) throw new Error(`Waited in vain for ${what}`);
    });
  },
});

/**
 * Answers the app's requests as the outside services do. This happens in the process of the test, so
 * that a test can change the clock. Gives the services' data.
 */
export function answerAsSandbox(interfere: Interference = (_, answer) => answer()): World {
  const world = createWorld(sandbox.origin);
  globalThis.fetch = async (url, init) => {
    const request = requestOf(new URL(String(url)), init);
    const answer = async () => toResponse(await replyTo(request, world));
    if (request.path.startsWith('/control/')) return answer();
    return giveUp(interfere(nameOf(request), answer), init?.signal);
  };
  return world;
}

/** The name of a request: its path, or for GraphQL the requested field and the names of the variables. */
function nameOf(request: Request): string {
  const { names, variables } = describeOperation(request) ?? {};
  if (!names) return request.path;
  return [names.at(-1), ...Object.keys(variables ?? {})].join(' by ');
}

function requestOf({ pathname, searchParams }: URL, init?: RequestInit): Request {
  return {
    method: init?.method ?? 'GET',
    path: pathname,
    params: {},
    query: searchParams,
    headers: Object.fromEntries(new Headers(init?.headers)),
    body: Buffer.from(String(init?.body ?? '')),
    response: new ServerResponse(new IncomingMessage(new Socket())),
  };
}

async function replyTo(request: Request, world: World): Promise<Reply> {
  const found = findRoute(routes, request.method, request.path);
  if (!found || found === 'wrong method') return { status: 404 };
  const { route, params } = found;
  const reply = await respond(route, { ...request, params }, world);
  if (reply === 'lost') throw new TypeError('Failed to fetch');
  return reply ?? {};
}

const toResponse = ({ status = 200, body }: Reply) =>
  new Response(status === 204 ? null : JSON.stringify(body), {
    status,
    headers: { 'Content-Type': 'application/json' },
  });

const giveUp = (answer: Promise<Response>, signal?: AbortSignal | null) =>
  new Promise<Response>((resolve, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('Aborted')));
    answer.then(resolve, reject);
  });
