import type { WebViewProps } from './types';

/** Whether the address is one of the web, and not a file or a script ("javascript:"). */
export function isWebAddress(address: string): boolean {
  return /^https?:\/\/[^/\\]/i.test(address);
}

export function originOf(address: string): string {
  return /^https?:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase() ?? '';
}

/**
 * Whether the page may load the address, by a link, a redirect or a frame. Android asks only for the
 * page itself, not for frames, and leaves out `isTopFrame`.
 */
export function mayLoad(
  { source, stayOnPage, stayOnOrigin }: Pick<WebViewProps, 'source' | Bounds>,
  address: string,
  isTopFrame = true,
): boolean {
  if (/^about:(blank|srcdoc)/.test(address)) return true;
  if (!isWebAddress(address)) return false;
  if (!isTopFrame || !('uri' in source)) return true;
  if (stayOnOrigin && !isSameOrigin(address, source.uri)) return false;
  return !stayOnPage || isSamePage(address, source.uri);
}

type Bounds = 'stayOnPage' | 'stayOnOrigin';

/** Whether both addresses have the same origin. Messages of pages from another origin are ignored. */
export const isSameOrigin = (address: string, page: string): boolean =>
  originOf(address) !== '' && originOf(normalized(address)) === originOf(normalized(page));

/** Whether both addresses are the same page, however they are written. */
export const isSamePage = (address: string, page: string): boolean =>
  normalized(address) === normalized(page);

function normalized(address: string): string {
  const [, scheme = '', host = '', rest = ''] =
    /^(https?):\/\/([^/?#]*)(.*)$/is.exec(address) ?? [];
  const port = scheme.toLowerCase() === 'https' ? /:443$/ : /:80$/;
  const path = rest.startsWith('/') ? rest : `/${rest}`;
  return `${scheme}://${host.replace(port, '')}`.toLowerCase() + path;
}
