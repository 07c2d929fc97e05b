import { useEffect, useImperativeHandle, useRef } from 'react';
import Recaptcha, { type RecaptchaRef } from 'react-native-recaptcha-that-works';
import { settings } from '@/settings';
import type { CaptchaProps } from './types';

export type { CaptchaHandle, CaptchaProps } from './types';

/** After this many milliseconds the page counts as failed, because the library doesn't report it. */
const LOADING_LIMIT = 30_000;
/** The library reports that it closed even if a token follows, so we wait this many milliseconds. */
const TOKEN_FOLLOWS = 1_000;

export const Captcha = ({ ref, onVerify, onExpire, onError, onClose }: CaptchaProps) => {
  const widget = useRef<RecaptchaRef>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useRef(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  const end = (tell: () => void) => {
    clearTimeout(timer.current);
    if (!isOpen.current) return;
    isOpen.current = false;
    tell();
  };

  useImperativeHandle(ref, () => ({
    open() {
      clearTimeout(timer.current);
      isOpen.current = true;
      timer.current = setTimeout(() => {
        end(onError);
        widget.current?.close();
      }, LOADING_LIMIT);
      widget.current?.open();
    },
  }));

  return (
    <Recaptcha
      ref={widget}
      siteKey={settings.RECAPTCHA_SITE_KEY}
      baseUrl={settings.RECAPTCHA_BASE_URL}
      size="invisible"
      lang="pt-BR"
      onLoad={() => clearTimeout(timer.current)}
      onVerify={(token) => end(() => onVerify(token))}
      onExpire={() => {
        end(onExpire);
        // The library would leave the captcha open, above all screens.
        widget.current?.close();
      }}
      onError={() => end(onError)}
      onClose={() => {
        clearTimeout(timer.current);
        timer.current = setTimeout(() => end(onClose), TOKEN_FOLLOWS);
      }}
    />
  );
};
