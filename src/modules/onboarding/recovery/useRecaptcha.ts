/*
 * Links the captcha widget to the service that checks its tokens. Opening sets `loading` and
 * clears old errors; the widget then reports back through its callbacks, which turn `loading` off
 * again. A token leads to `onSuccess` only after the service has confirmed it.
 */
import { useRef, useState } from 'react';
import type { CaptchaHandle } from '@/platform/captcha';
import { network } from '@/platform/network';
import { describeFailure, useFlowLogs } from '@/services/analytics';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { useStatus } from '@/services/status';
import { useIsOpen, useLatest } from '@/services/timing';
import { getTokenValidation } from './getTokenValidation';

const FLOW = 'recovery_password';
const ERROR = 'Ocorreu um problema com a verificação. Por favor tente novamente.';
const EXPIRED = 'O token expirou. Por favor tente novamente.';

/**
 * Guards an action by an invisible captcha. `handleGetRecaptchaToken` opens the captcha, and each valid
 * token calls `onSuccess` once. The screen has to contain `<Captcha {...widget} />`.
 */
export function useRecaptcha(onSuccess: () => void) {
  const { addApiError, addWarning, removeErrors } = useStatus();
  const { logError, logInfo } = useFlowLogs();
  const [loading, setLoading] = useState(false);
  const recaptchaRef = useRef<CaptchaHandle>(null);
  // The screen's data may change while the token is being checked.
  const latest = useLatest(onSuccess);
  const isOpen = useIsOpen();

  const handleGetRecaptchaToken = async () => {
    setLoading(true);
    removeErrors();
    const { isConnected } = await network.getState();
    // Only a definite `false` stops here. If the state of the connection is unknown, the captcha
    // opens all the same.
    if (isConnected !== false) return recaptchaRef.current?.open();
    setLoading(false);
    addApiError({ message: CONNECTION_ERROR });
  };

  const onVerify = async (token: string) => {
    try {
      const answer = await getTokenValidation(token);
      // A `null` answer or one without `success` counts as a refusal. The `finally` below runs on
      // this return too.
      if (answer?.success !== true) return addApiError({ message: ERROR });
      logInfo(`Sucesso no recovery password recapcha: ${JSON.stringify(answer)}`, FLOW);
      // Checked after the wait, since `isOpen` may have changed meanwhile; the ref also gives the
      // newest callback instead of the one from the render that opened the captcha.
      if (isOpen.current) latest.current();
    } catch (failure) {
      logError(`Erro no recovery password recapcha: ${describeFailure(failure)}`, FLOW);
      addApiError({ message: ERROR });
    } finally {
      setLoading(false);
    }
  };

  // Builds a handler for an end without a token: it stops `loading` first, then gives the message,
  // if there is one. Closing the captcha gives none.
  const endWith = (tell: () => void) => () => {
    setLoading(false);
    tell();
  };

  return {
    loading,
    handleGetRecaptchaToken,
    widget: {
      ref: recaptchaRef,
      onVerify,
      onExpire: endWith(() => addWarning({ message: EXPIRED })),
      onError: endWith(() => addApiError({ message: ERROR })),
      onClose: endWith(() => undefined),
    },
  };
}
