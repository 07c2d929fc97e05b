import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useMemo, useRef, useState } from 'react';
import { failureText } from '@/services/connectivity';
import { getClient } from '@/services/graphql';
import { type Target, useNavigation } from '@/services/navigation';
import { useAuthService } from '@/services/session';
import { useStatus } from '@/services/status';
import {
  MUTATION_RESET_PASSWORD,
  MUTATION_RESET_TOKEN_BY_SMS,
  MUTATION_SEND_TOKEN_SMS,
} from '../documents';

/** The person who gets the code. */
type Recipient = { mobileNumber: string; userId: number };

const NOBODY: Recipient = { mobileNumber: '', userId: 0 };

/** Password recovery by SMS: sends a code, gets a token for the code, and sets a password with the token. */
export function useRecoverPassword() {
  const { navigate, isFocused } = useNavigation();
  const { addApiError, addError, addSuccess, removeErrors } = useStatus();
  const [, { setLoginErrorCode }] = useAuthService();
  const [loading, setLoading] = useState(false);
  const recipient = useRef(NOBODY);

  const handlers = useMemo(() => {
    const client = getClient('sso');

    const openIfStillHere = (...target: Target) => {
      if (isFocused()) navigate(...target);
    };

    /**
     * Runs a step and tells its failures by `text`. If the service refuses the request, it also shows
     * `refusal`. If the answer has no result, it shows only `refusal`.
     */
    const run = async <Result>(
      text: string,
      step: () => Promise<Result | null | undefined>,
      refusal?: string,
    ) => {
      removeErrors();
      setLoading(true);
      try {
        const result = await step();
        if (!result) addApiError({ message: refusal ?? text });
        return result ?? undefined;
      } catch (failure) {
        addError({ message: failureText(failure, text) });
        if (refusal && CombinedGraphQLErrors.is(failure)) addApiError({ message: refusal });
        return undefined;
      } finally {
        setLoading(false);
      }
    };

    return {
      setobjectToReturn: (next: Recipient) => {
        recipient.current = next;
      },

      handleGenerateTokenSmsWithLoading: async ({ variables }: { variables: Recipient }) => {
        const answer = await run('Ooops, ocorreu um erro ao gerar o token.', async () => {
          const { data } = await client.mutate({ mutation: MUTATION_SEND_TOKEN_SMS, variables });
          return data?.sendSmsVerificationCode;
        });
        if (!answer) return;
        addSuccess({ message: 'Token enviado com sucesso!' });
        openIfStillHere('onboarding/recover-password-confirm-sms', {
          ...recipient.current,
          sendSmsVerificationCode: answer,
        });
      },

      handleValidateTokenSmsWithLoading: async ({
        variables,
      }: {
        variables: Recipient & { verificationCode: number };
      }) => {
        const answer = await run('Ooops, o token informado é inválido.', async () => {
          const mutation = MUTATION_RESET_TOKEN_BY_SMS;
          const { data } = await client.mutate({ mutation, variables });
          return data?.resetPasswordTokenBySms;
        });
        if (!answer) return;
        const { email, token } = answer;
        openIfStillHere('onboarding/recover-password-confirm-by-sms', {
          email: email ?? '',
          token: token ?? '',
        });
      },

      handleResetPasswordWithLoading: async ({
        variables,
      }: {
        variables: { email: string; token: string; password: string };
      }) => {
        const answer = await run(
          'Ooops, ocorreu um erro ao trocar a senha.',
          async () => {
            const { data } = await client.mutate({ mutation: MUTATION_RESET_PASSWORD, variables });
            return data?.resetPassword;
          },
          'Erro ao enviar. Tente novamente mais tarde',
        );
        if (!answer) return;
        // Removes the login's warning about wrong attempts, because they were made with the old password.
        setLoginErrorCode(null);
        openIfStillHere('onboarding/login');
      },
    };
  }, [navigate, isFocused, addApiError, addError, addSuccess, removeErrors, setLoginErrorCode]);

  return { loading, objectToReturn: recipient, ...handlers };
}
