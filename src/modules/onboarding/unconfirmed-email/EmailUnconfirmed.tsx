/*
 * Shows the address that waits for confirmation and offers three ways on: going back, changing the
 * address, or having the e-mail sent again. The address comes from the route and is handed on to
 * the last two. The hook decides what follows a resend, so nothing here waits for its result.
 */
import { GirlChecked } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { SafeArea } from '@/components/Screen';
import { useNavigation, useRoute } from '@/services/navigation';
import { useConfirmationEmail } from './useConfirmationEmail';

/** Shown after a sign-in that was refused because the e-mail address was never confirmed. */
export const EmailUnconfirmed = () => {
  // Must be read from the params on each render: after a change of the address, the hook updates
  // this route while the form lies above it.
  const { email = '' } = useRoute<'onboarding/email-unconfirmed'>().params ?? {};
  const { goBack, navigate } = useNavigation();
  const { resendConfirmEmail } = useConfirmationEmail();

  return (
    <SafeArea>
      <MessageScreen
        svg={<GirlChecked width={360} height={270} />}
        title="Siga as instruções enviadas por e-mail para confirmar sua conta"
        message={email}
        mainActionMessage="OK, VAMOS LÁ"
        mainAction={goBack}
        secondaryActionMessage="NÃO TENHO ACESSO A ESSE E-MAIL"
        secondaryAction={() => navigate('onboarding/change-email', { oldEmail: email })}
        tertiaryActionMessage="NÃO RECEBI O E-MAIL. REENVIAR"
        tertiaryAction={() => resendConfirmEmail(email)}
      />
    </SafeArea>
  );
};
