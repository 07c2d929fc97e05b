import { useState } from 'react';
import { logMessage } from '@/services/analytics';
import { useExclusive } from '@/services/exclusive';
import { getClient } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { settings } from '@/settings';
import { MUTATION_CHANGE_NO_ACCESS_EMAIL } from '../documents';
import { ssoHttpClient } from './ssoHttpClient';

type UnconfirmedEmailChange = {
  values: { oldEmail: string; newEmail: string; password: string };
};

const RESEND_FAILED = 'Ooops, houve um erro ao disparar a confirmação de e-mail!';
const CHANGE_FAILED =
  'Ooops, não foi possivel alterar seu e-mail, verifique as informações digitadas.';

/** For accounts whose e-mail address was never confirmed: sends the e-mail again, or changes the address. */
export const useConfirmationEmail = () => {
  const [isErrorInChangeUnconfirmedEmail, setIsError] = useState(false);
  const { navigate, update, isFocused } = useNavigation();
  const { addError, addApiError, addSuccess } = useStatus();

  /** Opens the next screen. A person who has gone back meanwhile only gets a message. */
  const tellSent = (params: { from?: string; email?: string }) => {
    if (isFocused()) return navigate('onboarding/feedback-unconfirmed-email', params);
    // Without the address, because the next person may have signed in.
    addSuccess({ message: 'Você receberá uma confirmação por e-mail' });
  };

  const resend = async (login: string) => {
    try {
      const { status } = await ssoHttpClient.get(
        `${settings.URLS_SSO_URL}/email/resend?login=${encodeURIComponent(login)}`,
      );
      if (status === 200) tellSent({ from: 'email-unconfirmed' });
    } catch {
      logMessage(RESEND_FAILED);
      addError({ message: RESEND_FAILED });
    }
  };

  const change = async ({ values }: UnconfirmedEmailChange) => {
    setIsError(false);
    try {
      const { newEmail, oldEmail, password } = values;
      const { data, error } = await getClient('sso').mutate({
        mutation: MUTATION_CHANGE_NO_ACCESS_EMAIL,
        variables: { newEmail, oldEmail, password },
        errorPolicy: 'all',
        // People who open the sign-in meanwhile are told the result, too.
        context: { outlivesSession: true, needsAllFields: true },
      });
      const changed = data?.changeUnconfirmedEmail;
      if (error && !changed) throw error;
      // Without a pending address no e-mail is sent, unless only this field has failed.
      const email = changed?.pendingEmail || (error && newEmail);
      if (!email) return;
      // The screen below the form shows the address, too.
      if (isFocused()) update('onboarding/email-unconfirmed', { email });
      tellSent({ email });
    } catch {
      setIsError(true);
      logMessage(CHANGE_FAILED);
      addApiError({ message: CHANGE_FAILED });
    }
  };

  const [resendConfirmEmail] = useExclusive(resend, { lock: 'resend-confirmation' });
  const [changeUnconfirmedEmail, loading] = useExclusive(change, { lock: 'unconfirmed-email' });
  return { loading, isErrorInChangeUnconfirmedEmail, resendConfirmEmail, changeUnconfirmedEmail };
};
