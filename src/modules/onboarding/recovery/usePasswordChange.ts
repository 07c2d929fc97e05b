/*
 * Runs the form for a new password: it keeps both fields in state, judges them with
 * `meetsCriteria` and sends the password for the `userId` in the route. A success is logged and
 * then replaces the navigation stack through `end`; the other outcomes show an error and leave the
 * form open. Times and attempts live beside the fields and serve the analytics events alone.
 */
import { useMemo, useRef, useState } from 'react';
import { logEvent } from '@/services/analytics';
import { failureText } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { useNavigation, useRoute } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { debounce, useLatest } from '@/services/timing';
import { meetsCriteria } from './passwordRules';
import { useRecoveryEnd } from './useRecoveryEnd';
import { newPassword } from './userAdministration';

const PAUSE = 1000;

/** Holds the new password and its confirmation, and sends the password to the service. */
export function usePasswordChange() {
  const { reset } = useNavigation();
  const { userId } = useRoute<'onboarding/new-password'>().params ?? {};
  const { addError } = useStatus();
  const end = useRecoveryEnd();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const isRight = meetsCriteria(password, confirmation);

  const [opening] = useState(Date.now);
  // Times of the first and the latest keystroke. A ref suffices because nothing on the screen
  // depends on them.
  const typing = useRef<{ start: number; end: number }>(undefined);
  const attempts = useRef(0);

  // The debounced event fires after the render in which it was requested, so it reads the verdict
  // through this ref instead of capturing an old one.
  const latest = useLatest(isRight);
  const tellTyped = useMemo(
    () =>
      debounce(() => {
        logEvent('senha_nova_digitada', {
          cumpriu_criterios: latest.current,
          tempo_digitação_segundos: typing.current ? wholeSeconds(typing.current) : 0,
        });
      }, PAUSE),
    [latest],
  );

  const changePassword = async () => {
    // The end is taken before the request, so the wait for the service doesn't count towards the
    // total time.
    const flow = { start: opening, end: Date.now() };
    // Counted before the outcome is known: two failures and then a success are logged as 3.
    attempts.current += 1;
    try {
      // Without a `userId` nothing is sent, and the empty status goes the same way as a refusal:
      // it throws below and ends in the `catch`.
      const status = userId && (await newPassword(userId, password));
      if (status === 'BLOCKED') return addError({ message: BLOCKED });
      if (status !== 'ACTIVE') throw new Error('The password was not changed');
    } catch (failure) {
      return addError({ message: failureText(failure) });
    }
    logEvent('senha_alterada_sucesso', {
      quantidade_tentativas: attempts.current,
      tempo_total_fluxo_s: wholeSeconds(flow),
    });
    // Removes the form from the stack, so that no way back leads to it.
    end(() =>
      reset({
        index: 2,
        routes: [
          { name: 'onboarding/welcome' },
          { name: 'onboarding/login' },
          { name: 'onboarding/new-password-success' },
        ],
      }),
    );
  };
  const [change, isBusy] = useExclusive(changePassword, { lock: `new-password-${userId}` });

  return {
    password,
    typePassword(text: string) {
      const end = Date.now();
      // Keeps the first start and moves the end: keystrokes at 0, 1200 and 2700 ms give 2 whole
      // seconds.
      typing.current = { start: typing.current?.start ?? end, end };
      setPassword(text);
      tellTyped();
    },
    confirmation,
    setConfirmation,
    isRight,
    change,
    isBusy,
  };
}

const BLOCKED = 'Sua conta está bloqueada temporariamente.';

const wholeSeconds = ({ start, end }: { start: number; end: number }) =>
  Math.floor((end - start) / 1000);
