import { originOf } from './address';
import type { WebViewProps } from './types';

type Additions = Pick<WebViewProps, 'stayOnPage' | 'stayOnOrigin' | 'scriptAfterLoad'> & {
  address?: string;
  sendsMessages: boolean;
};

/** A browser can't reach into a framed page, so what a phone adds to it goes into its text. */
export function framedPage(html: string, additions: Additions): string {
  const { address, sendsMessages, stayOnPage, stayOnOrigin, scriptAfterLoad } = additions;
  const before = [
    address && `<base href="${address.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">`,
    sendsMessages && script(MESSAGES),
    stayOnPage && script(NO_LINKS),
    stayOnOrigin && address && script(ownLinks(originOf(address))),
  ];
  const after = scriptAfterLoad && script(`addEventListener('load',()=>{${scriptAfterLoad}})`);
  const start = /^\s*(<!doctype[^>]*>)?/i.exec(html)?.[0] ?? '';
  return [start, ...before, html.slice(start.length), after].filter(Boolean).join('');
}

export const MESSAGE_KEY = 'webViewText';

const MESSAGES = `window.ReactNativeWebView={postMessage:(text)=>parent.postMessage({${MESSAGE_KEY}:String(text)},'*')}`;

const NO_LINKS = `addEventListener('click',(event)=>{const link=event.target.closest?.('a[href]');if(link&&!link.getAttribute('href').startsWith('#'))event.preventDefault()},true)`;

const ownLinks = (origin: string) =>
  `addEventListener('click',(event)=>{const link=event.target.closest?.('a[href]');if(link&&new URL(link.href).origin!==${JSON.stringify(origin)})event.preventDefault()},true)`;

function script(code: string) {
  return `<script>${code.replaceAll('</', '<\\/')}</script>`;
}
