import { useMemo, useRef, useState } from 'react';
import { logMessage } from '@/services/analytics';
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
  const [loading, setLoading] = useState(false);
  const [isErrorInChangeUnconfirmedEmail, setIsError] = useState(false);
  const isChanging = useRef(false);
  const isSending = useRef(false);
  const { navigate, isFocused } = useNavigation();
  const { addError, addApiError, removeErrors } = useStatus();

  const actions = useMemo(() => {
    /** Opens the next screen, unless the person has gone back meanwhile. */
    const tellSent = (params: object) => {
      if (!isFocused()) return;
      navigate('onboarding/feedback-unconfirmed-email', params);
    };

    return {
      resendConfirmEmail: async (login: string): Promise<void> => {
        if (isSending.current) return;
        isSending.current = true;
        removeErrors();
        try {
          const { status } = await ssoHttpClient.get(
            `${settings.URLS_SSO_URL}/email/resend?login=${encodeURIComponent(login)}`,
          );
          if (status === 200) tellSent({ from: 'email-unconfirmed' });
        } catch {
          logMessage(RESEND_FAILED);
          addError({ message: RESEND_FAILED });
        } finally {
          isSending.current = false;
        }
      },

      changeUnconfirmedEmail: async ({ values }: UnconfirmedEmailChange): Promise<void> => {
        if (isChanging.current) return;
        isChanging.current = true;
        removeErrors();
        setLoading(true);
        setIsError(false);
        try {
          const { newEmail, oldEmail, password } = values;
          const { data } = await getClient('sso').mutate({
            mutation: MUTATION_CHANGE_NO_ACCESS_EMAIL,
            variables: { newEmail, oldEmail, password },
          });
          const email = data?.changeUnconfirmedEmail?.pendingEmail;
          if (email) tellSent({ email });
        } catch {
          setIsError(true);
          logMessage(CHANGE_FAILED);
          addApiError({ message: CHANGE_FAILED });
        } finally {
          isChanging.current = false;
          setLoading(false);
        }
      },
    };
  }, [navigate, isFocused, addError, addApiError, removeErrors]);

  return { loading, isErrorInChangeUnconfirmedEmail, ...actions };
};
