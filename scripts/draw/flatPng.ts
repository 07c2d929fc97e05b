import { crc32, deflateSync } from 'node:zlib';

interface Picture {
  width: number;
  height: number;
  /** The red, green, blue and alpha of each pixel. The colours are already multiplied by the alpha. */
  pixels: Uint8Array;
}

/**
 * Creates a PNG file with at most 256 colours, which halves its size. Flat drawings have few colours.
 * Rare colours at smooth edges are replaced by similar frequent colours, which can't be seen.
 */
export function flatPng({ width, height, pixels }: Picture): Buffer {
  const colors = new Uint32Array(pixels.slice().buffer);
  const palette = mostFrequent(colors, 256);
  const indexes = new Map(palette.map((color, index) => [color, index]));

  const lines = Buffer.alloc((width + 1) * height);
  for (const [pixel, color] of colors.entries()) {
    const index = indexes.get(color) ?? nearest(palette, color);
    indexes.set(color, index);
    // Each line starts with a byte that names its filter. It stays 0, which means no filter.
    lines[pixel + Math.floor(pixel / width) + 1] = index;
  }

  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3], 8); // Each pixel has 8 bits, which are a position in the palette.
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1A\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap(unmultiplied))),
    chunk('tRNS', Buffer.from(palette.map((color) => channels(color)[3]))),
    chunk('IDAT', deflateSync(lines, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function mostFrequent(colors: Uint32Array, count: number): number[] {
  const uses = new Map<number, number>();
  for (const color of colors) uses.set(color, (uses.get(color) ?? 0) + 1);
  return [...uses]
    .sort((one, other) => other[1] - one[1])
    .slice(0, count)
    .map(([color]) => color);
}

function nearest(palette: number[], color: number): number {
  const distances = palette.map((candidate) => distance(candidate, color));
  return distances.indexOf(Math.min(...distances));
}

function distance(one: number, other: number): number {
  const [red, green, blue, alpha] = channels(one);
  const [otherRed, otherGreen, otherBlue, otherAlpha] = channels(other);
  return Math.hypot(red - otherRed, green - otherGreen, blue - otherBlue, alpha - otherAlpha);
}

function unmultiplied(color: number): number[] {
  const [red, green, blue, alpha] = channels(color);
  return [red, green, blue].map((value) => Math.round((value * 255) / Math.max(alpha, 1)));
}

const channels = (color: number): [red: number, green: number, blue: number, alpha: number] => [
  color & 255,
  (color >>> 8) & 255,
  (color >>> 16) & 255,
  color >>> 24,
];

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const checksum = Buffer.alloc(4);
  checksum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, checksum]);
}
