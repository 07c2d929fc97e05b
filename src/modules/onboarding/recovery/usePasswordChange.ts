import { useMemo, useRef, useState } from 'react';
import { logEvent } from '@/services/analytics';
import { failureText } from '@/services/connectivity';
import { useNavigation, useRoute } from '@/services/navigation';
import { useAuthService } from '@/services/session';
import { useStatus } from '@/services/status';
import { debounce, useExclusive, useLatest } from '@/services/timing';
import { meetsCriteria } from './passwordRules';
import { newPassword } from './userAdministration';

const PAUSE = 1000;

/** A new password and its confirmation, and their way to the account. */
export function usePasswordChange() {
  const { reset, isFocused } = useNavigation();
  const { userId } = useRoute<'onboarding/new-password'>().params ?? {};
  const { addError, addSuccess, removeErrors } = useStatus();
  const [, { setLoginErrorCode }] = useAuthService();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const isRight = meetsCriteria(password, confirmation);

  const [opening] = useState(Date.now);
  const typing = useRef<{ start: number; end: number }>(undefined);
  const attempts = useRef(0);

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

  const [change, isBusy] = useExclusive(async () => {
    const flow = { start: opening, end: Date.now() };
    attempts.current += 1;
    removeErrors();
    try {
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
    // The login warned of the attempts with the old password.
    setLoginErrorCode(null);
    // People who went back meanwhile stay where they are.
    if (!isFocused()) return addSuccess({ message: 'Sua nova senha foi criada!', isVorna: true });
    // Nobody comes back to the form, by whatever way.
    reset({
      index: 2,
      routes: [
        { name: 'onboarding/welcome' },
        { name: 'onboarding/login' },
        { name: 'onboarding/new-password-success' },
      ],
    });
  });

  return {
    password,
    typePassword(text: string) {
      const end = Date.now();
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
