/**
 * The files of a browser. Picked files and photos have a `blob:` address, valid until the page closes,
 * with the file's name after "#". Files that the app keeps are in the browser's cache storage.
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

  /** Gives an address that is valid until the page closes. It ends with the name, for the file's type. */
  toAddress: (content: Blob, name: string): string =>
    `${URL.createObjectURL(content)}#${encodeURIComponent(name)}`,
};

const openCache = () => caches.open('files');
const keyOf = (uri: string) => `/${encodeURIComponent(decodeURI(uri))}`;
const withoutName = (uri: string) => uri.replace(/#.*/, '');
