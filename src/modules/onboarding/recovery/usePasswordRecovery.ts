import { useMemo, useRef, useState } from 'react';
import { describeFailure, logMessage, useFlowLogs, withoutSecrets } from '@/services/analytics';
import { failureText } from '@/services/connectivity';
import { type Target, useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';
import { settings } from '@/settings';
import { MUTATION_SENDPASSWORDRECOVERY, QUERY_USER_DATA_BY_IDENTITY } from '../documents';
import { recoveryClient, recoveryErrorsOf } from './recoveryClient';

const FLOW = 'recovery_password';

type RecoveryUser = {
  /** The text by which the identity service finds the account. */
  identifier: string;
  /** The address that the next screen shows. */
  email: string;
};

/** Password recovery by e-mail: finds the account by its CPF, and sends the e-mail. */
export const usePasswordRecovery = () => {
  const [loading, setLoading] = useState(false);
  const [recoverError, setRecoverError] = useState(false);
  const [isBlockedUser, setIsBlockedUser] = useState(false);
  const recoveryUser = useRef<RecoveryUser>({ identifier: '', email: '' });
  const newestLookup = useRef<object>(undefined);
  const { navigate, isFocused } = useNavigation();
  const latestLogs = useLatest(useFlowLogs());
  const { addError } = useStatus();

  const actions = useMemo(() => {
    const openIfStillHere = (...target: Target) => {
      if (isFocused()) navigate(...target);
    };

    const tellSent = () => {
      setRecoverError(false);
      openIfStillHere('onboarding/recover-password-confirm', { user: recoveryUser.current });
      setIsBlockedUser(false);
    };

    /** Logs a failure, and gives the errors in the service's answer. */
    const examine = (failure: unknown) => {
      const errors = recoveryErrorsOf(failure);
      const text = errors.length
        ? JSON.stringify(errors.map(withoutSecrets))
        : describeFailure(failure);
      latestLogs.current.logError(`Erro ao enviar email recovery password - ${text}`, FLOW);
      if (String(errors[0]?.extensions?.category?.errorCode) === '2') setIsBlockedUser(true);
      for (const { message } of errors) logMessage(message ?? '');
      return errors;
    };

    /** Tells that the service hasn't answered. */
    const tellUnanswered = (failure: unknown) => addError({ message: failureText(failure) });

    const recoverPassword = async ({ variables }: { variables: { user: string } }) => {
      try {
        const { data } = await recoveryClient.mutate({
          mutation: MUTATION_SENDPASSWORDRECOVERY,
          variables,
          context: { headers: { 'Content-type': 'application/json' } },
        });
        const text = JSON.stringify(withoutSecrets(data ?? {}));
        latestLogs.current.logInfo(`Sucesso ao enviar email recovery password - ${text}`, FLOW);
        tellSent();
        return { data };
      } catch (error) {
        const errors = examine(error);
        if (errors.length === 0) tellUnanswered(error);
        for (const { message } of errors) {
          // The service refuses a second e-mail within a short time. That's fine: the first was sent.
          if (message?.startsWith('O usuário com UUID')) tellSent();
          else setRecoverError(true);
        }
        return { error };
      } finally {
        setLoading(false);
      }
    };

    const recoverPasswordByCpf = async ({ variables }: { variables: { identity: string } }) => {
      // If the person searches for another CPF meanwhile, only the last account is shown.
      const lookup = {};
      newestLookup.current = lookup;
      const isOvertaken = () => newestLookup.current !== lookup;
      try {
        const { data } = await recoveryClient.query({
          query: QUERY_USER_DATA_BY_IDENTITY,
          variables,
          // The account may have been blocked or unblocked since the last request.
          fetchPolicy: 'no-cache',
        });
        if (isOvertaken()) return { data };
        const userDataByIdentity = data?.userDataByIdentity;
        setRecoverError(!userDataByIdentity);
        if (userDataByIdentity) {
          openIfStillHere('onboarding/recover-password-confirm-cpf', { userDataByIdentity });
        }
        return { data };
      } catch (error) {
        if (isOvertaken()) return { error };
        if (examine(error).length > 0) setRecoverError(true);
        else tellUnanswered(error);
        return { error };
      } finally {
        if (!isOvertaken()) setLoading(false);
      }
    };

    return {
      recoverPassword,
      recoverPasswordByCpf,

      /** Ignores the answer of a search that is still running. */
      forgetLookup: () => {
        newestLookup.current = undefined;
        setLoading(false);
      },

      handlePasswordRecovery: async ({ user, email }: { user: string; email: string }) => {
        setLoading(true);
        recoveryUser.current = { identifier: user, email };
        setRecoverError(false);
        const address = settings.APIS_SSO_API;
        latestLogs.current.logInfo(`Chamando recover password com SSO: ${address}`, FLOW);
        await recoverPassword({ variables: { user } });
      },

      handleRecoverPasswordByCpfWithLoading: async (request: {
        variables: { identity: string };
      }) => {
        setRecoverError(false);
        // The blocked account may belong to another person.
        setIsBlockedUser(false);
        setLoading(true);
        await recoverPasswordByCpf(request);
      },
    };
  }, [navigate, isFocused, latestLogs, addError]);

  return { loading, recoverError, isBlockedUser, ...actions };
};
