/*
 * Reads every file of a folder into memory once and answers requests from that copy, so a later
 * build on disk is not seen. A GET or HEAD request is matched to a file or to the app's page. Text
 * then gets the requesting address in place of the placeholder and is compressed, in that order.
 * The finished bytes are kept per path, origin and encoding, so repeated requests skip this work.
 */
import { readdirSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, relative, sep } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';
import { placeholderOrigin } from './builds';

/**
 * Serves a build for browsers from memory. Replaces the placeholder for the services' address by the
 * address that the browser has used, because the services have the same address.
 */
export function staticSite(folder: string): (req: IncomingMessage, res: ServerResponse) => void {
  const files = new Map(
    readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map((entry) => join(entry.parentPath, entry.name))
      .map((path) => [`/${relative(folder, path).split(sep).join('/')}`, readFileSync(path)]),
  );
  const prepared = new Map<string, Buffer>();

  return (req, res) => {
    const { pathname } = new URL(req.url ?? '/', placeholderOrigin);
    if (req.method !== 'GET' && req.method !== 'HEAD') {
      res.writeHead(405).end();
      return;
    }
    // Names on disk are not percent-encoded, so the decoded path is looked up first. Without a
    // match, `/cards/12` and `/` get index.html, while `/missing.js` gets no path and ends as a
    // 404.
    const path = files.has(decode(pathname)) ? decode(pathname) : appAddress(pathname);
    const content = path && files.get(path);
    if (!path || !content) {
      res.writeHead(404, { 'content-type': 'text/plain' }).end('Not found');
      return;
    }
    const type = types[extname(path)];
    const origin = `http://${req.headers.host}`;
    // Files without the `text` mark, such as images and fonts, go out byte for byte.
    const encoding = type?.text ? bestEncoding(req.headers['accept-encoding']) : undefined;
    // The origin belongs to the key because the body contains it: the same script asked for under
    // two host names needs two bodies.
    const key = [path, origin, encoding].join(' ');
    const body =
      prepared.get(key) ?? compress(type?.text ? withOrigin(content, origin) : content, encoding);
    prepared.set(key, body);

    res.writeHead(200, {
      'content-type': type?.name ?? 'application/octet-stream',
      'content-length': body.length,
      'cache-control': 'no-cache',
      ...(encoding && { 'content-encoding': encoding, vary: 'accept-encoding' }),
    });
    // HEAD gets the headers of the full answer, including its length, but no body.
    res.end(req.method === 'HEAD' ? undefined : body);
  };
}

const types: Record<string, { name: string; text?: boolean }> = {
  '.css': { name: 'text/css; charset=utf-8', text: true },
  '.html': { name: 'text/html; charset=utf-8', text: true },
  '.jpg': { name: 'image/jpeg' },
  '.js': { name: 'text/javascript; charset=utf-8', text: true },
  '.json': { name: 'application/json; charset=utf-8', text: true },
  '.png': { name: 'image/png' },
  '.svg': { name: 'image/svg+xml', text: true },
  '.ttf': { name: 'font/ttf' },
  '.wasm': { name: 'application/wasm' },
  '.webp': { name: 'image/webp' },
  '.woff2': { name: 'font/woff2' },
};

/** Addresses without a file extension belong to the app's screens, so they get the app's page. */
function appAddress(pathname: string): string | undefined {
  return extname(pathname) ? undefined : '/index.html';
}

function decode(pathname: string): string {
  try {
    return decodeURIComponent(pathname);
  } catch {
    // A malformed escape such as `%zz` makes decodeURIComponent throw; the path is then looked up
    // as it came.
    return pathname;
  }
}

function withOrigin(content: Buffer, origin: string): Buffer {
  return Buffer.from(content.toString('utf8').replaceAll(placeholderOrigin, origin));
}

type Encoding = 'br' | 'gzip' | undefined;

function bestEncoding(accepted: string | string[] | undefined): Encoding {
  const names = String(accepted ?? '').split(/[\s,;]+/);
  if (names.includes('br')) return 'br';
  return names.includes('gzip') ? 'gzip' : undefined;
}

function compress(content: Buffer, encoding: Encoding): Buffer {
  if (encoding === 'gzip') return gzipSync(content);
  if (encoding !== 'br') return content;
  // Brotli's default quality is 11, which is much slower, and this call blocks the server during a
  // request.
  return brotliCompressSync(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } });
}
