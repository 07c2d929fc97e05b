/*
 * Confirms that an e-mail is on its way and leads to the sign-in, whichever text is shown. The
 * `from` parameter picks the wording: a confirmation sent again does not repeat the address, while
 * a change names the new one.
 */
import { EmailSent } from '@/components/illustrations';
import { OutcomePage } from '@/components/OutcomePage';
import { ONBOARDING_SCREEN } from '@/routes';
import { useNavigation, useRoute } from '@/services/navigation';

/** A confirmation was sent, again to the same address or to a new one. */
export const FeedbackUnconfirmedEmail = () => {
  // Both parameters may be missing. Any `from` other than 'email-unconfirmed', also none at all,
  // gives the wording for a changed address.
  const { email = '', from } = useRoute<'onboarding/feedback-unconfirmed-email'>().params ?? {};
  const { navigate } = useNavigation();
  const texts =
    from === 'email-unconfirmed'
      ? {
          title: 'Você receberá uma confirmação por e-mail',
          text: 'Siga as instruções enviadas para confirmar sua conta.',
        }
      : {
          title: `Você receberá uma confirmação no \n${email}`,
          text: 'Siga as instruções enviadas no e-mail para confirmar a alteração.',
        };

  return (
    <OutcomePage
      {...texts}
      illustration={EmailSent}
      buttonLabel="OK, ENTENDI"
      onPress={() => navigate(ONBOARDING_SCREEN.LOGIN)}
    />
  );
};
