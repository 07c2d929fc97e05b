import { originOf } from './address';
import type { WebViewProps } from './types';

type Additions = Pick<WebViewProps, 'stayOnPage' | 'stayOnOrigin' | 'scriptAfterLoad'> & {
  address?: string;
  /** Sent with each message, to tell it from messages of other pages, which don't know this key. */
  messageKey?: string;
};

/**
 * Adds to the page's HTML what a phone's web view would run in the page, since the app can't run
 * scripts inside a frame.
 */
export function framedPage(html: string, additions: Additions): string {
  const { address, messageKey, stayOnPage, stayOnOrigin, scriptAfterLoad } = additions;
  const before = [
    address && `<base href="${address.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">`,
    messageKey && script(messages(messageKey)),
    stayOnPage && script(NO_LINKS),
    stayOnOrigin && address && script(ownLinks(originOf(address))),
  ];
  const after = scriptAfterLoad && script(`addEventListener('load',()=>{${scriptAfterLoad}})`);
  const start = /^\s*(<!doctype[^>]*>)?/i.exec(html)?.[0] ?? '';
  return [start, ...before, html.slice(start.length), after].filter(Boolean).join('');
}

const messages = (key: string) =>
  `window.ReactNativeWebView={postMessage:(text)=>parent.postMessage({${JSON.stringify(key)}:String(text)},'*')}`;

const NO_LINKS = `addEventListener('click',(event)=>{const link=event.target.closest?.('a[href]');if(link&&!link.getAttribute('href').startsWith('#'))event.preventDefault()},true)`;

const ownLinks = (origin: string) =>
  `addEventListener('click',(event)=>{const link=event.target.closest?.('a[href]');if(link&&new URL(link.href).origin!==${JSON.stringify(origin)})event.preventDefault()},true)`;

function script(code: string) {
  return `<script>${code.replaceAll('</', '<\\/')}</script>`;
}
