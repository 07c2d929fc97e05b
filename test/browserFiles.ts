/** Replaces the browser's files. A test writes the files that it later chooses. */
export const browserFiles = {
  async read(uri: string): Promise<Blob> {
    const content = contents.get(uri);
    if (!content) throw new Error('There is no such file');
    return content;
  },
  async write(uri: string, content: Blob): Promise<void> {
    contents.set(uri, content);
  },
  async remove(uri: string): Promise<void> {
    contents.delete(uri);
  },
  toAddress(content: Blob, name: string): string {
    const address = `blob:${contents.size}#${name}`;
    contents.set(address, content);
    return address;
  },
};

const contents = new Map<string, Blob>();
