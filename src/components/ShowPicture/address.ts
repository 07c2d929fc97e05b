/** The allowed sources of files: the web, other apps that share a file, and the phone's own files. */
const SCHEMES = ['http', 'https', 'content', 'file', 'blob'];

/**
 * The address from which a file is loaded, or undefined if its scheme is not allowed. An address without
 * a scheme is a path on the phone, unless `isFromWeb` is true.
 */
export function addressOf(uri: string | null | undefined, isFromWeb = false): string | undefined {
  if (!uri) return undefined;
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(uri)?.[1];
  if (!scheme) return isFromWeb ? uri : `file://${uri}`;
  return SCHEMES.includes(scheme.toLowerCase()) ? uri : undefined;
}

export const isPdf = (address: string) => /\.pdf$/i.test(address.split('?')[0] ?? '');
