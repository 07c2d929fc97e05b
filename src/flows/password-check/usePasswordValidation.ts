/*
 * Runs two ways of confirming side by side: an effect asks for biometrics at each opening, and
 * validate checks a typed password. Both remember the opening they started in and compare it after
 * their wait, so a late answer is dropped. Success ends in handleOnPressConfirm, which has to
 * close the sheet.
 */
import { useEffect, useRef } from 'react';
import { logEvent } from '@/services/analytics';
import { useBiometry } from '@/services/biometrics';
import { useExclusive } from '@/services/exclusive';
import { checkPassword, type PasswordCheck } from '@/services/session';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';
import type { PasswordValidationProps } from './BottomSheetPasswordValidation';

type Callers = Pick<
  PasswordValidationProps,
  'isVisible' | 'setIsVisible' | 'handleOnPressConfirm' | 'handleValidationError'
>;

/** Asks for the biometrics as soon as the sheet opens, and checks the typed password. */
export function usePasswordValidation(callers: Callers) {
  const { isVisible } = callers;
  const { authAsync, hasPermission } = useBiometry();
  const { addError } = useStatus();
  // The callbacks are read from here after each wait, so the effect needn't depend on them and ask
  // for biometrics again when one changes.
  const latest = useLatest({ ...callers, hasPermission });
  /** A new object for each opening, so that an answer after the sheet was closed confirms nothing. */
  const opening = useRef<object>(undefined);

  useEffect(() => {
    if (!isVisible) return undefined;
    const mine = {};
    opening.current = mine;

    const askForBiometrics = async () => {
      const isConfirmed = await authAsync();
      if (opening.current !== mine) return;
      if (isConfirmed) latest.current.handleOnPressConfirm();
      else if (latest.current.hasPermission) latest.current.handleValidationError?.();
    };
    // Without a sensor, or after an error, the person types the password.
    askForBiometrics().catch(() => undefined);
    // Runs on closing and on unmounting, and makes every pending comparison with mine fail.
    return () => {
      opening.current = undefined;
    };
  }, [isVisible, authAsync, latest]);

  const [validate, isChecking] = useExclusive(async ({ appPassword }: { appPassword: string }) => {
    const mine = opening.current;
    logEvent('click_meus_cartoes');
    const check = await checkPassword(appPassword, { renewsSession: true });
    // The test for a missing mine is needed too: with no opening before and after the wait, both
    // sides would be undefined and count as equal.
    if (!mine || opening.current !== mine) return;
    if (check.outcome === 'right') return latest.current.handleOnPressConfirm();

    addError({ message: textOf(check), isVorna: true });
    const { handleValidationError, setIsVisible } = latest.current;
    // An unknown outcome says nothing about the password, so the sheet stays open for another try.
    // It also stays open if the caller gave no handler for failures.
    if (check.outcome === 'unknown' || !handleValidationError) return;
    handleValidationError();
    setIsVisible(false);
  });

  return { validate, isChecking };
}

const textOf = (check: Exclude<PasswordCheck, { outcome: 'right' }>) =>
  check.outcome === 'wrong'
    ? `Credenciais inválidas, tente novamente - tentativa ${check.attempt} de 3`
    : check.message;
