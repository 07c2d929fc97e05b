/*
 * Runs a password recovery in three requests: the first sends a code by SMS, the second trades the
 * code for an e-mail address and a token, and the third sets the password. What one step yields
 * goes to the next screen as route parameters; the hook itself keeps just the recipient.
 * `resultOf` turns failures into messages and gives undefined, so a handler goes on only when it
 * has an answer.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useMemo, useRef } from 'react';
import { failureText } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { getClient } from '@/services/graphql';
import { type Target, useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import {
  MUTATION_RESET_PASSWORD,
  MUTATION_RESET_TOKEN_BY_SMS,
  MUTATION_SEND_TOKEN_SMS,
} from '../documents';
import { useRecoveryEnd } from './useRecoveryEnd';

/** The person who gets the code. */
type Recipient = { mobileNumber: string; userId: number };

const NOBODY: Recipient = { mobileNumber: '', userId: 0 };

/**
 * Password recovery by SMS, which no screen begins yet: sends a code, gets a token for the code, and sets a
 * password with the token. `usePasswordRecovery` is the recovery by e-mail.
 */
export function useRecoverPassword() {
  const { navigate, isFocused } = useNavigation();
  const { addApiError, addError, addSuccess } = useStatus();
  const end = useRecoveryEnd();
  // A ref, so a change causes no render, and the handlers read the latest recipient without having
  // it among their dependencies.
  const recipient = useRef(NOBODY);
  // The three handlers pass their whole step to this one runner, so they share its lock and a
  // single `loading`.
  const [runAlone, loading] = useExclusive((step: () => Promise<void>) => step(), {
    lock: 'recovery-by-sms',
  });

  const handlers = useMemo(() => {
    const client = getClient('sso');
    // People who open the sign-in meanwhile are told the result, too.
    const context = { outlivesSession: true };

    // The person may leave the screen while a request runs. The answer must not pull them to
    // another screen then.
    const openIfStillHere = (...target: Target) => {
      if (isFocused()) navigate(...target);
    };

    /**
     * Runs a step and tells its failures by `text`. If the service refuses the request, it also shows
     * `refusal`. If the answer has no result, it shows only `refusal`.
     */
    const resultOf = async <Result>(
      text: string,
      step: () => Promise<Result | null | undefined>,
      refusal?: string,
    ) => {
      try {
        const result = await step();
        // Null, undefined and other falsy results count as no result. The handlers test for the
        // same, so they stop without a message of their own.
        if (!result) addApiError({ message: refusal ?? text });
        return result ?? undefined;
      } catch (failure) {
        addError({ message: failureText(failure, text) });
        // Errors that came in a GraphQL answer get this second message. A lost connection shows
        // only the first one.
        if (refusal && CombinedGraphQLErrors.is(failure)) addApiError({ message: refusal });
        return undefined;
      }
    };

    return {
      // Has to run before the answer to the code request arrives, because the next screen's
      // parameters come from this ref and not from the request's variables. Without it they hold
      // an empty number and user 0.
      setobjectToReturn: (next: Recipient) => {
        recipient.current = next;
      },

      handleGenerateTokenSmsWithLoading: ({ variables }: { variables: Recipient }) =>
        runAlone(async () => {
          const answer = await resultOf('Ooops, ocorreu um erro ao gerar o token.', async () => {
            const mutation = MUTATION_SEND_TOKEN_SMS;
            const { data } = await client.mutate({ mutation, variables, context });
            return data?.sendSmsVerificationCode;
          });
          if (!answer) return;
          addSuccess({ message: 'Token enviado com sucesso!' });
          openIfStillHere('onboarding/recover-password-confirm-sms', {
            ...recipient.current,
            sendSmsVerificationCode: answer,
          });
        }),

      handleValidateTokenSmsWithLoading: ({
        variables,
      }: {
        variables: Recipient & { verificationCode: number };
      }) =>
        runAlone(async () => {
          const answer = await resultOf('Ooops, o token informado é inválido.', async () => {
            const mutation = MUTATION_RESET_TOKEN_BY_SMS;
            const { data } = await client.mutate({ mutation, variables, context });
            // An answer without a token is treated like no answer, so the message appears and the
            // next screen stays closed.
            return data?.resetPasswordTokenBySms?.token ? data.resetPasswordTokenBySms : undefined;
          });
          if (!answer) return;
          // The token is present here, but the e-mail address can be missing and then goes on as
          // an empty string.
          const { email, token } = answer;
          openIfStillHere('onboarding/recover-password-confirm-by-sms', {
            email: email ?? '',
            token: token ?? '',
          });
        }),

      handleResetPasswordWithLoading: ({
        variables,
      }: {
        variables: { email: string; token: string; password: string };
      }) =>
        runAlone(async () => {
          const answer = await resultOf(
            'Ooops, ocorreu um erro ao trocar a senha.',
            async () => {
              const mutation = MUTATION_RESET_PASSWORD;
              const { data } = await client.mutate({ mutation, variables, context });
              return data?.resetPassword;
            },
            'Erro ao enviar. Tente novamente mais tarde',
          );
          // `end` checks the focus itself, so this is the plain `navigate`.
          if (answer) end(() => navigate('onboarding/login'));
        }),
    };
  }, [navigate, isFocused, runAlone, addApiError, addError, addSuccess, end]);

  // `loading` stays outside the memo, so its changes leave the handlers' identity alone.
  // `objectToReturn` is the ref, to be read through `.current`.
  return { loading, objectToReturn: recipient, ...handlers };
}
