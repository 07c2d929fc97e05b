/*
 * Plays the captcha without showing anything: opening it reads the wanted outcome from the
 * simulated device and calls the matching handler. The state is read once per opening, so no two
 * handlers run.
 */
import { useImperativeHandle } from 'react';
import { simulatedDevice } from '@/platform/simulated-device';
import type { CaptchaProps } from './types';

export type { CaptchaHandle, CaptchaProps } from './types';

export const Captcha = ({ ref, onVerify, onExpire, onError, onClose }: CaptchaProps) => {
  useImperativeHandle(ref, () => ({
    async open() {
      const { captcha } = await simulatedDevice.getState();
      if (captcha === 'token') onVerify('simulated-captcha-token');
      if (captcha === 'expired') onExpire();
      if (captcha === 'error') onError();
      if (captcha === 'closed') onClose();
    },
  }));
  return null;
};
