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

const openCache = async () => globalThis.caches?.open('files') ?? filesInMemory;
const keyOf = (uri: string) => `/${encodeURIComponent(decodeURI(uri))}`;
const withoutName = (uri: string) => uri.replace(/#.*/, '');

const contents = new Map<string, Response>();
/**
 * Replaces the cache storage, which browsers have only on localhost and with https. The files are in memory
 * until the page closes.
 */
const filesInMemory = {
  match: async (key: string) => contents.get(key)?.clone(),
  put: async (key: string, file: Response) => void contents.set(key, file),
  delete: async (key: string) => contents.delete(key),
};
