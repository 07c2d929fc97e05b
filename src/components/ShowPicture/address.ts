/** What a file may be shown from: the web, another app that offers it, and this device's own files. */
const SCHEMES = ['http', 'https', 'content', 'file', 'blob'];

/**
 * The address from which a file is loaded; nothing for one that is not for us to open. One without a
 * scheme is a path of this device, unless it comes from the web.
 */
export function addressOf(uri: string | null | undefined, isFromWeb = false): string | undefined {
  if (!uri) return undefined;
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(uri)?.[1];
  if (!scheme) return isFromWeb ? uri : `file://${uri}`;
  return SCHEMES.includes(scheme.toLowerCase()) ? uri : undefined;
}

export const isPdf = (address: string) => /\.pdf$/i.test(address.split('?')[0] ?? '');
