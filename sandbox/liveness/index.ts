/*
 * Plays a face check whose outcome is already set in `world.liveness`. `createLiveness` stores a
 * session and gives the address of a page, and that page posts back to its own address after 1.5
 * seconds. This post, or a question for the result, calls `finish`, which decides the session once
 * and emits "liveness" on `world.events`. The socket part listens for that event and passes the
 * result to the app that joined with the session's id.
 */
import { randomUUID } from 'node:crypto';
import type { Server as HttpServer } from 'node:http';
import { Server } from 'socket.io';
import { type Fields, GatewayError, gateway } from '../graphql';
import { HttpError, type Route } from '../router';
import { digits } from '../services/accounts';
import { page } from '../services/page';
import { sandboxSettings } from '../settings';
import type { LivenessSession, World } from '../world';

const { LIVENESS_RESULT_EVENT: resultEvent } = sandboxSettings('');

const fields: Fields = {
  createLiveness({ input }: { input: Partial<Record<string, string | null>> }, { world }) {
    const { document, callbackUri, flow, purpose, name } = input;
    // An empty name is accepted, while the other fields must not be empty.
    if (digits(document ?? '').length !== 11 || !callbackUri || !flow || !purpose || name == null) {
      throw new GatewayError('purpose, document, callbackUri, flow and name are required', {
        statusCode: 400,
      });
    }
    const id = randomUUID();
    world.livenessSessions.set(id, { id, document: document ?? '', callbackUri, flow });
    return { id, livenessUrl: pageOf(world, id), callbackUri };
  },

  getLivenessResult({ processId }: { processId: string }, { world }) {
    const session = world.livenessSessions.get(processId);
    if (!session) throw new GatewayError('Process not found', { statusCode: 404 });
    // The check also counts as done if the person closes the page early.
    finish(world, session);
    // Read after `finish`, which may just have set `approved`. A refused check is "FINISHED" too,
    // with "REPROVED" as its result; only a "silent" outcome leaves "PROCESSING" and null.
    const { approved, document, callbackUri, flow } = session;
    return {
      processId,
      callbackUri,
      state: approved ? 'FINISHED' : 'PROCESSING',
      result: approved ?? null,
      document,
      livenessUrl: pageOf(world, processId),
      approved: approved ?? null,
      appFlow: flow,
    };
  },
};

export const livenessRoutes: Route[] = [
  gateway({ path: '/liveness/graphql', schema: 'liveness', fields, authenticate: () => ({}) }),
  {
    method: 'GET',
    path: '/liveness/check/:id',
    // The session is looked up only to answer 404 for an unknown id. Opening the page decides
    // nothing yet.
    handle({ params }, world) {
      sessionOf(world, params.id);
      return page(
        'Validação facial',
        `<h1>Validação facial</h1>
<p>Aqui acontece a verificação do rosto. Neste ambiente de testes a câmera não é usada: o resultado
já está decidido e chega em instantes. Se esta página continuar aberta, feche-a.</p>
<p role="status">Verificando…</p>
<script>setTimeout(() => fetch(location.href, { method: 'POST' }), 1500)</script>`,
      );
    },
  },
  {
    method: 'POST',
    path: '/liveness/check/:id',
    handle({ params }, world) {
      finish(world, sessionOf(world, params.id));
      return { status: 204 };
    },
  },
];

/** Sends the results to the app, which connects with the id of its check. */
export function attachLivenessSocket(server: HttpServer, world: World): () => void {
  const sockets = new Server(server, { cors: { origin: '*' }, serveClient: false });

  // Sends nothing while the session is undecided, or if `world.liveness.by` names another way than
  // the socket.
  const tell = ({ id, approved }: LivenessSession) => {
    if (approved && world.liveness.by === 'socket') sockets.to(id).emit(resultEvent, { approved });
  };
  world.events.on('liveness', tell);
  sockets.on('connection', (socket) => {
    const session = world.livenessSessions.get(String(socket.handshake.query.sessionId));
    if (!session) return void socket.disconnect(true);
    // Joining comes first because `tell` sends to the room named after the id. The call to `tell`
    // then covers a result that was decided before the app connected, whose event this socket has
    // missed.
    void socket.join(session.id);
    tell(session);
  });

  // The caller must run this when it stops. Otherwise the listener stays on `world.events`;
  // closing `sockets` also closes the HTTP server it is attached to.
  return () => {
    world.events.off('liveness', tell);
    void sockets.close();
  };
}

function sessionOf({ livenessSessions }: World, id = ''): LivenessSession {
  const session = livenessSessions.get(id);
  if (!session) throw new HttpError(404, 'No such check');
  return session;
}

function finish(world: World, session: LivenessSession): void {
  const { result } = world.liveness;
  // The first result stays: later calls neither change it nor emit again, so the page's post and
  // `getLivenessResult` can come in either order. Every outcome other than "approved" and "silent"
  // counts as "REPROVED".
  if (session.approved || result === 'silent') return;
  session.approved = result === 'approved' ? 'APPROVED' : 'REPROVED';
  world.events.emit('liveness', session);
}

const pageOf = ({ origin }: World, id: string): string => `${origin}/liveness/check/${id}`;
