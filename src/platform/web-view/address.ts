import type { WebViewProps } from './types';

/** Pages come from the web: no files, no scripts as addresses. */
export function isWebAddress(address: string): boolean {
  return /^https?:\/\/[^/\\]/i.test(address);
}

export function originOf(address: string): string {
  return /^https?:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase() ?? '';
}

/**
 * Whether the shown page may go to the address: by a link, a redirect or a frame of its own.
 * Android asks for the page alone, and doesn't say so.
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

/** Whether a page at the first address is to be listened to where the second was asked for. */
export const isSameOrigin = (address: string, page: string): boolean =>
  originOf(address) !== '' && originOf(normalized(address)) === originOf(normalized(page));

/** Whether a web view that stays on its page may load an address: it names the page as the web does. */
export const isSamePage = (address: string, page: string): boolean =>
  normalized(address) === normalized(page);

function normalized(address: string): string {
  const [, scheme = '', host = '', rest = ''] =
    /^(https?):\/\/([^/?#]*)(.*)$/is.exec(address) ?? [];
  const port = scheme.toLowerCase() === 'https' ? /:443$/ : /:80$/;
  const path = rest.startsWith('/') ? rest : `/${rest}`;
  return `${scheme}://${host.replace(port, '')}`.toLowerCase() + path;
}
