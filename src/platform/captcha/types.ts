import type { Ref } from 'react';

export type CaptchaHandle = { open: () => void };

/** After each opening, exactly one of the functions is called. */
export type CaptchaProps = {
  ref: Ref<CaptchaHandle>;
  onVerify: (token: string) => void;
  onExpire: () => void;
  /** Also called if the captcha's page does not load in time. */
  onError: () => void;
  /** Called when the user closes the captcha's question without an answer. */
  onClose: () => void;
};
