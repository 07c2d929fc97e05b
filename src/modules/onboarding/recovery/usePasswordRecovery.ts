import { useMemo, useRef, useState } from 'react';
import { describeFailure, logMessage, useFlowLogs, withoutSecrets } from '@/services/analytics';
import { failureText } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';
import { settings } from '@/settings';
import { MUTATION_SENDPASSWORDRECOVERY, QUERY_USER_DATA_BY_IDENTITY } from '../documents';
import { recoveryClient, recoveryErrorsOf } from './recoveryClient';

const FLOW = 'recovery_password';
const SENT = 'Em até 5 minutos você receberá por e-mail as instruções para recuperar a senha.';

type RecoveryUser = {
  /** The text by which the identity service finds the account. */
  identifier: string;
  /** The address that the next screen shows. */
  email: string;
};

/** Password recovery by e-mail: finds the account by its CPF, and sends the e-mail. */
export const usePasswordRecovery = () => {
  const [isLookingUp, setIsLookingUp] = useState(false);
  const [recoverError, setRecoverError] = useState(false);
  const [isBlockedUser, setIsBlockedUser] = useState(false);
  const recoveryUser = useRef<RecoveryUser>({ identifier: '', email: '' });
  const newestLookup = useRef<object>(undefined);
  const { navigate, isFocused } = useNavigation();
  const latestLogs = useLatest(useFlowLogs());
  const { addApiError, addError, addSuccess } = useStatus();

  const actions = useMemo(() => {
    const tellSent = () => {
      setRecoverError(false);
      setIsBlockedUser(false);
      // A person who has gone back meanwhile only gets a message.
      if (isFocused()) {
        navigate('onboarding/recover-password-confirm', { user: recoveryUser.current });
      } else addSuccess({ message: SENT, isVorna: true });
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
        const text = JSON.stringify(data ?? {});
        latestLogs.current.logInfo(`Sucesso ao enviar email recovery password - ${text}`, FLOW);
        tellSent();
        return { data };
      } catch (error) {
        const errors = examine(error);
        if (errors.length === 0) tellUnanswered(error);
        // The service refuses a second e-mail within a short time. That's fine: the first was sent.
        else if (errors.some(({ message }) => message?.startsWith('O usuário com UUID')))
          tellSent();
        else {
          setRecoverError(true);
          addApiError({ message: 'Erro ao enviar. Tente novamente mais tarde' });
        }
        return { error };
      }
    };

    const recoverPasswordByCpf = async ({ variables }: { variables: { identity: string } }) => {
      // If the person searches for another CPF or goes back meanwhile, the answer is not needed.
      const lookup = {};
      newestLookup.current = lookup;
      const isOvertaken = () => newestLookup.current !== lookup || !isFocused();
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
          navigate('onboarding/recover-password-confirm-cpf', { userDataByIdentity });
        }
        return { data };
      } catch (error) {
        if (isOvertaken()) return { error };
        if (examine(error).length > 0) setRecoverError(true);
        else tellUnanswered(error);
        return { error };
      } finally {
        if (newestLookup.current === lookup) setIsLookingUp(false);
      }
    };

    /** Forgets the result of the last search, and ignores its answer if it is still running. */
    const forgetLookup = () => {
      newestLookup.current = undefined;
      setIsLookingUp(false);
      setRecoverError(false);
      // The blocked account may belong to another person.
      setIsBlockedUser(false);
    };

    return {
      recoverPassword,
      recoverPasswordByCpf,
      forgetLookup,

      handleRecoverPasswordByCpfWithLoading: async (request: {
        variables: { identity: string };
      }) => {
        forgetLookup();
        setIsLookingUp(true);
        await recoverPasswordByCpf(request);
      },
    };
  }, [navigate, isFocused, latestLogs, addApiError, addError, addSuccess]);

  const [handlePasswordRecovery, isSending] = useExclusive(
    async ({ user, email }: { user: string; email: string }) => {
      recoveryUser.current = { identifier: user, email };
      setRecoverError(false);
      const address = settings.APIS_SSO_API;
      latestLogs.current.logInfo(`Chamando recover password com SSO: ${address}`, FLOW);
      await actions.recoverPassword({ variables: { user } });
    },
    { lock: 'recovery-email' },
  );

  const loading = isLookingUp || isSending;
  return { loading, recoverError, isBlockedUser, handlePasswordRecovery, ...actions };
};
