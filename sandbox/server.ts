import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { respond } from './answers';
import { attachLivenessSocket } from './liveness';
import { findRoute, type Reply } from './router';
import { routes } from './routes';
import { createWorld, type World } from './world';

interface SandboxOptions {
  /** With 0 it uses any free port. */
  port: number;
  /** Lets other devices use it. By default only this computer can. */
  isShared?: boolean;
  /** The address that the app uses. The default works only on this computer. */
  origin?: string;
  /** Answers all other paths, for example with the files of the app. */
  site?: (request: IncomingMessage, response: ServerResponse) => void;
}

export interface Sandbox {
  origin: string;
  /** The data of its services. */
  world: World;
  close(): Promise<void>;
}

/** Starts all outside services of the app on one port. Each sandbox has its own people and data. */
export async function startSandbox(options: SandboxOptions): Promise<Sandbox> {
  const { port, isShared, site } = options;
  const server = createServer();
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, isShared ? undefined : '127.0.0.1', resolve);
  });
  const ownOrigin = `http://localhost:${(server.address() as AddressInfo).port}`;
  const { origin = ownOrigin } = options;
  const world = createWorld(origin);

  server.on('request', (request, response) => {
    const { pathname } = new URL(request.url ?? '/', origin);
    if (pathname.startsWith('/socket.io')) return;
    const found = findRoute(routes, request.method ?? 'GET', pathname);
    if (!found && site) return site(request, response);

    serve(found, world, request, response).catch((failure: unknown) => {
      console.error(failure);
      const body = { message: 'Internal error' };
      if (!response.headersSent) send(response, { status: 500, body });
    });
  });
  const closeSocket = attachLivenessSocket(server, world);

  return {
    origin,
    world,
    async close() {
      const closed = new Promise<void>((resolve) => server.close(() => resolve()));
      closeSocket();
      server.closeAllConnections();
      await closed;
    },
  };
}

async function serve(
  found: ReturnType<typeof findRoute>,
  world: World,
  incoming: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const { method = 'GET', url = '/', headers } = incoming;
  const { pathname: path, searchParams: query } = new URL(url, world.origin);

  allowBrowsers(incoming, response);
  if (method === 'OPTIONS') return send(response, { status: 204 });
  if (found === 'wrong method')
    return send(response, { status: 405, body: { message: 'Method not allowed' } });
  if (!found) return send(response, { status: 404, body: { message: `Nothing at ${path}` } });

  const { route, params } = found;
  const body = await readBody(incoming);
  const request = { method, path, params, query, headers, body, response };
  const reply = await respond(route, request, world);
  if (reply === 'lost') dropConnection(response);
  else if (reply) send(response, reply);
}

function send(response: ServerResponse, { status = 200, headers, body }: Reply): void {
  if (response.destroyed) return;
  const asItIs = typeof body === 'string' || Buffer.isBuffer(body);
  response.writeHead(status, {
    'content-type': asItIs ? 'text/plain; charset=utf-8' : 'application/json',
    'cache-control': 'no-store',
    ...headers,
  });
  response.end(body === undefined || asItIs ? body : JSON.stringify(body));
}

/**
 * Lets the request fail like a lost connection. Just closing the connection is not enough, because browsers
 * then repeat the request. An answer with contradicting headers fails at once.
 */
function dropConnection(response: ServerResponse): void {
  response.socket?.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\n');
}

/** Allows apps from other origins to send requests and to show the sandbox's pages. */
function allowBrowsers(request: IncomingMessage, response: ServerResponse): void {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Expose-Headers', '*');
  response.setHeader('Cross-Origin-Resource-Policy', 'cross-origin');
  if (request.method !== 'OPTIONS') return;
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
  response.setHeader(
    'Access-Control-Allow-Headers',
    request.headers['access-control-request-headers'] ?? '*',
  );
  response.setHeader('Access-Control-Max-Age', '7200');
}

async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(Buffer.from(chunk));
  return Buffer.concat(chunks);
}
