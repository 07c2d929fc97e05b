/*
 * Shows the unconfirmed address from the route and offers three ways on: back to the previous
 * screen, on to the change of the address, or another confirmation e-mail. Sending again stays on
 * this screen as far as this component is concerned; the hook deals with the result.
 */
import { GirlChecked } from '@/components/illustrations';
import { OutcomePage } from '@/components/OutcomePage';
import { ONBOARDING_SCREEN } from '@/routes';
import { useNavigation, useRoute } from '@/services/navigation';
import { useLoginEffects } from '../hooks/useLoginEffects';

/** The sign-in was refused because the account's e-mail address was never confirmed. */
export const EmailUnconfirmed = () => {
  const { email = '' } = useRoute<'onboarding/email-unconfirmed'>().params ?? {};
  const { goBack, navigate } = useNavigation();
  const { resendConfirmEmail } = useLoginEffects();

  return (
    <OutcomePage
      illustration={GirlChecked}
      title="Siga as instruções enviadas por e-mail para confirmar sua conta"
      text={email}
      buttonLabel="OK, VAMOS LÁ"
      onPress={goBack}
      alternatives={[
        {
          label: 'NÃO TENHO ACESSO A ESSE E-MAIL',
          // The address travels on as `oldEmail`, the parameter by which the change screen tells
          // this case from that of a signed-in user.
          onPress: () => navigate(ONBOARDING_SCREEN.CHANGE_EMAIL, { oldEmail: email }),
        },
        { label: 'NÃO RECEBI O E-MAIL. REENVIAR', onPress: () => resendConfirmEmail(email) },
      ]}
    />
  );
};
