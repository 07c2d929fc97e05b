const KEPT = ['pdf', 'png', 'jpeg'];

/** The extension for a stored file. Files that are neither PDF nor PNG are treated as JPEG. */
export const extensionOf = (path: string) => {
  const extension = path.split('.').at(-1)?.split('?')[0]?.toLowerCase() ?? '';
  return KEPT.includes(extension) ? extension : 'jpeg';
};
