/*
 * Runs a card PIN change as a chain of steps, each of which resolves to true or false. The app
 * password is checked first, then the card is activated if the caller asked for it, and the new
 * PIN is sent last; the first false stops the rest. The steps show their own errors, so the end of
 * the chain has just the success message and the return to home left to do.
 */
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { useLogger, withoutDigits } from '@/services/analytics';
import { failureText, INTERNAL_ERROR } from '@/services/connectivity';
import { graphQLErrorsOf } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { checkPassword } from '@/services/session';
import { useStatus } from '@/services/status';
import { changeCardStatus, resetCardPin } from '@/services/wallet';
import type { EditProgress } from './useEditProgress';

const PASSWORD_NOT_CHECKED = 'Ooops, não foi possivel realizar a troca da senha.';

/**
 * Compared with `type`. With another value or undefined, the PIN is changed without an activation.
 */
const ACTIVATION = 'activate-card';

type CardPinValues = { readonly currentPassword: string; readonly newPassword: string };

/** Checks the app password, then changes a wallet card's PIN, or activates the card with a new PIN. */
export const useCardPinEdit = (progress: EditProgress) => {
  const client = useApolloClient();
  const { returnTo, isFocused } = useNavigation();
  const { addError, addSuccess } = useStatus();
  const { logMessage } = useLogger();

  return useMemo(() => {
    const isPasswordConfirmed = async (password: string) => {
      const check = await checkPassword(password, { noAnswer: PASSWORD_NOT_CHECKED });
      if (check.outcome === 'right') return true;
      // Marks the field for a wrong password alone. With another failed outcome the message
      // appears, but the field stays unmarked.
      if (check.outcome === 'wrong') progress.setIsCurrentPasswordError(true);
      addError({ message: check.message });
      return false;
    };

    // Does nothing for a failure without GraphQL errors, so callers must report that case
    // themselves. Server messages go to the log through withoutDigits, and INTERNAL_ERROR is shown
    // in their place.
    const reportInternalError = (failure: unknown) => {
      for (const { message } of graphQLErrorsOf(failure)) {
        logMessage(withoutDigits(message));
        addError({ message: INTERNAL_ERROR });
      }
    };

    const activate = async (cardId: string) => {
      try {
        await changeCardStatus(client, { newStatus: 'ACTIVE', id: cardId });
        return true;
      } catch (failure) {
        reportInternalError(failure);
        // Covers the failures that reportInternalError passes over, without a second message when
        // it has already shown one.
        if (graphQLErrorsOf(failure).length === 0) {
          addError({ message: failureText(failure, INTERNAL_ERROR) });
        }
        return false;
      }
    };

    const changePin = async (pin: string, cardId: string) => {
      try {
        await resetCardPin(pin, cardId);
        return true;
      } catch (failure) {
        reportInternalError(failure);
        progress.showPasswordError(failure);
        return false;
      }
    };

    const changePasswordCard = (values: CardPinValues, cardId: string, type?: string) =>
      progress.runAlone(async () => {
        progress.setIsChangingPassword(true);
        // The order matters, since a wrong password must stop the chain before the card is
        // touched. If `type` is undefined, `type !== ACTIVATION` is true, so activate is not
        // called and changePin follows the password check.
        const isDone =
          (await isPasswordConfirmed(values.currentPassword)) &&
          (type !== ACTIVATION || (await activate(cardId))) &&
          (await changePin(values.newPassword, cardId));
        progress.setIsChangingPassword(false);
        if (!isDone) return;
        const outcome = type === ACTIVATION ? 'cartão ativado' : 'senha atualizada';
        addSuccess({
          message: `Tudo certo, ${outcome}! Por questões de segurança, você será redirecionado para home`,
        });
        if (isFocused()) returnTo('home', { screen: 'home/main' });
      });

    return { changePasswordCard };
  }, [client, progress, returnTo, isFocused, addError, addSuccess, logMessage]);
};
