const KEPT = ['pdf', 'png', 'jpeg'];

/** Under which extension a file is stored: what is neither a PDF nor a PNG counts as a JPEG. */
export const extensionOf = (path: string) => {
  const extension = path.split('.').at(-1)?.split('?')[0]?.toLowerCase() ?? '';
  return KEPT.includes(extension) ? extension : 'jpeg';
};
