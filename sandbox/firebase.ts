import { randomUUID } from 'node:crypto';
import { HttpError, type Route } from './router';
import type { World } from './world';

/**
 * Remote configuration, messaging tokens, file storage and document store. Events and crashes come
 * through device.ts.
 */
export const firebaseRoutes: Route[] = [
  { method: 'GET', path: '/device/config', handle: (_, { config }) => ({ body: config }) },
  {
    method: 'POST',
    path: '/device/messaging-token',
    handle: (_, { messagingToken }) => ({ body: { token: messagingToken } }),
  },
  {
    method: 'DELETE',
    path: '/device/messaging-token/:token',
    handle({ params }, world) {
      if (params.token === world.messagingToken) world.messagingToken = randomUUID();
      return { status: 204 };
    },
  },
  {
    method: 'PUT',
    path: '/device/storage/*',
    handle({ params, headers, body }, { files, log }) {
      const path = `/${params.rest}`;
      const type = headers['content-type'] ?? 'application/octet-stream';
      files.set(path, { type, content: body });
      log.record('upload', { path, type, size: body.length });
      return { status: 204 };
    },
  },
  {
    method: 'GET',
    path: '/device/storage/*',
    handle({ params }, { files }) {
      const file = files.get(`/${params.rest}`);
      if (!file) throw new HttpError(404, 'No file at this path');
      return { headers: { 'content-type': file.type }, body: file.content };
    },
  },
  {
    method: 'POST',
    path: '/device/documents/:collection',
    handle({ params, body }, { log }) {
      const document: unknown = JSON.parse(body.toString('utf8'));
      log.record('document', { collection: params.collection, document });
      return { status: 201 };
    },
  },
];

/**
 * The file that the app has stored under this address. Only the path counts: each phone has an
 * address of its own for this machine.
 */
export function storedFile({ files }: World, url: string) {
  const [, path] = url.split('/storage');
  return path ? files.get(decodeURIComponent(path)) : undefined;
}
