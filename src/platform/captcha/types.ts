import type { Ref } from 'react';

export type CaptchaHandle = { open: () => void };

/** Each opening ends with one of these. */
export type CaptchaProps = {
  ref: Ref<CaptchaHandle>;
  onVerify: (token: string) => void;
  onExpire: () => void;
  /** Also when its page does not load in time. */
  onError: () => void;
  /** The user has closed a question that it asked. */
  onClose: () => void;
};
