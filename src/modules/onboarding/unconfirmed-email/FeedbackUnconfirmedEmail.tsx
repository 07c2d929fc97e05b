/*
 * Confirms that an e-mail is on its way and leads on to the login. useConfirmationEmail opens it
 * with either `from` or `email` in the params, and that alone picks the wording.
 */
import { EmailSent } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { SafeArea } from '@/components/Screen';
import { useNavigation, useRoute } from '@/services/navigation';

/** Tells that the e-mail for confirming the address was sent. */
export const FeedbackUnconfirmedEmail = () => {
  const { email = '', from } = useRoute<'onboarding/feedback-unconfirmed-email'>().params ?? {};
  const { navigate } = useNavigation();
  const texts =
    from === 'email-unconfirmed'
      ? {
          title: 'Você receberá uma confirmação por e-mail',
          message: 'Siga as instruções enviadas para confirmar sua conta.',
        }
      : {
          title: `Você receberá uma confirmação no \n ${email}`,
          message: 'Siga as instruções enviadas no e-mail para confirmar a alteração.',
        };

  return (
    <SafeArea>
      <MessageScreen
        {...texts}
        svg={<EmailSent width={360} height={225} />}
        showMainAction={false}
        tertiaryActionMessage="OK, ENTENDI"
        tertiaryAction={() => navigate('onboarding/login')}
      />
    </SafeArea>
  );
};
