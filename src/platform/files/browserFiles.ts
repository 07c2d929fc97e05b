/**
 * The files of a browser. What was picked or photographed has a `blob:` address, which goes with the
 * page and names the file behind a "#"; what the app keeps lies in a cache of its own.
 */
export const browserFiles = {
  async read(uri: string): Promise<Blob> {
    if (!uri.startsWith('file:')) return (await fetch(uri)).blob();
    const kept = await (await openCache()).match(keyOf(uri));
    if (!kept) throw new Error('There is no such file');
    return kept.blob();
  },

  async write(uri: string, content: Blob): Promise<void> {
    await (await openCache()).put(keyOf(uri), new Response(content));
  },

  async remove(uri: string): Promise<void> {
    if (uri.startsWith('file:')) await (await openCache()).delete(keyOf(uri));
    else URL.revokeObjectURL(withoutName(uri));
  },

  /** An address for as long as the page is open; its ending tells the kind, as that of any file. */
  toAddress: (content: Blob, name: string): string =>
    `${URL.createObjectURL(content)}#${encodeURIComponent(name)}`,
};

const openCache = () => caches.open('files');
const keyOf = (uri: string) => `/${encodeURIComponent(decodeURI(uri))}`;
const withoutName = (uri: string) => uri.replace(/#.*/, '');
