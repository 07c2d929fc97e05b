/*
 * Shows a page in a sandboxed iframe. An effect either gives the frame the address itself or,
 * where scripts must be added, fetches the HTML and hands it over as `srcDoc`; until that is
 * settled there is no frame. One random key ties both directions together: it is written into the
 * page's script, and the message listener accepts only texts that carry it.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { crypto } from '@/platform/crypto';
import { isWebAddress, originOf } from './address';
import { framedPage } from './framedPage';
import type { WebViewProps } from './types';

export { originOf } from './address';
export type { WebViewProps } from './types';

/** Does nothing: in browsers personal pages store no data. */
export const forgetVisitor = () => undefined;

export function WebView(props: WebViewProps) {
  const { style, accessibilityLabel, cameraOrigin, onLoadEnd } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  // Made once per mounted component: a new key would restart the effect in `useFramedPage` and
  // load the page again.
  const [messageKey] = useState(() => crypto.randomUuid());
  const page = useFramedPage(props, messageKey);
  useMessages(frame, messageKey, props.onMessage);

  return (
    <View style={style}>
      {page && (
        <iframe
          ref={frame}
          {...page}
          title={accessibilityLabel ?? 'Página'}
          allow={cameraOrigin && `camera ${cameraOrigin}`}
          onLoad={onLoadEnd}
          style={{ border: 0, width: '100%', height: '100%' }}
        />
      )}
    </View>
  );
}

type FramedPage = { src?: string; srcDoc?: string; sandbox: string };

const SANDBOX = 'allow-scripts allow-forms';

function useFramedPage(props: WebViewProps, key: string): FramedPage | null {
  const { source, stayOnPage, stayOnOrigin, scriptAfterLoad, cameraOrigin } = props;
  const { isPrivate, isPersonal } = props;
  // Without a receiver the key stays out of `changesPage`, so a plain page can still load by its
  // address.
  const messageKey = props.onMessage && key;
  const address = 'uri' in source ? source.uri : undefined;
  const html = 'html' in source ? source.html : undefined;
  const changesPage = messageKey || stayOnPage || stayOnOrigin || scriptAfterLoad !== undefined;
  const [page, setPage] = useState<FramedPage | null>(null);
  // Kept in a ref, so that a new `onError` function on each render doesn't reload the page.
  const fail = useRef(props.onError);
  fail.current = props.onError;

  useEffect(() => {
    // Turns false on unmount or when an input changes, so a slow answer for the former address can
    // neither replace the newer page nor report an error.
    let wanted = true;
    setPage(null);

    async function load(): Promise<FramedPage> {
      const additions = { address, stayOnPage, stayOnOrigin, scriptAfterLoad, messageKey };
      if (address === undefined) {
        return { srcDoc: framedPage(html ?? '', additions), sandbox: SANDBOX };
      }
      if (!isWebAddress(address)) throw new Error('Not a web address');
      if (changesPage) {
        const answer = await fetch(address, { cache: isPrivate ? 'no-store' : 'default' });
        return { srcDoc: framedPage(await answer.text(), additions), sandbox: SANDBOX };
      }
      // A page with the app's origin could reach the app from inside its frame.
      const origin = originOf(address);
      const isOwn = origin === globalThis.location?.origin && origin !== cameraOrigin;
      // Without `allow-same-origin` the page gets an opaque origin, and its scripts can't reach
      // the storage kept for its real one.
      return {
        src: address,
        sandbox: !isOwn && !isPersonal ? `${SANDBOX} allow-same-origin` : SANDBOX,
      };
    }

    load().then(
      (loaded) => wanted && setPage(loaded),
      () => wanted && fail.current?.(),
    );
    return () => {
      wanted = false;
    };
  }, [
    address,
    html,
    changesPage,
    stayOnPage,
    stayOnOrigin,
    scriptAfterLoad,
    messageKey,
    cameraOrigin,
    isPrivate,
    isPersonal,
  ]);

  return page;
}

function useMessages(
  frame: RefObject<HTMLIFrameElement | null>,
  key: string,
  onMessage?: (text: string) => void,
) {
  const listener = useRef(onMessage);
  listener.current = onMessage;
  // The effect depends on whether there is a handler, not on which one; the ref supplies the
  // latest.
  const listens = onMessage !== undefined;

  useEffect(() => {
    if (!listens || typeof window.addEventListener !== 'function') return;
    function receive({ source, data }: MessageEvent) {
      const text = data?.[key];
      // Pages in `srcDoc` have an opaque origin here, so the sending window and the key identify a
      // message, not `event.origin`.
      if (source === frame.current?.contentWindow && typeof text === 'string') {
        listener.current?.(text);
      }
    }
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [frame, key, listens]);
}
