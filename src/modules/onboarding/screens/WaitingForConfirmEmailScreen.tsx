/*
 * Closes the registration with a notice that an e-mail was sent, and leads back to the welcome
 * screen. It does not watch for the confirmation itself, so it stays open until the person leaves.
 */
import { useEffect } from 'react';
import { useAccessibilityFocus } from '@/components/Header';
import { IconTile, SendEmailIcon } from '@/components/icons';
import { OutcomePage } from '@/components/OutcomePage';
import { ONBOARDING_SCREEN } from '@/routes';
import { useNavigation } from '@/services/navigation';

/** After a registration: the account waits for its e-mail address to be confirmed. */
export const WaitingForConfirmEmailScreen = () => {
  const { navigate } = useNavigation();
  const [message, focusMessage] = useAccessibilityFocus();

  // The focus goes to the explanatory text, which holds `textRef`, so that a screen reader starts
  // with the instructions.
  useEffect(focusMessage, [focusMessage]);

  return (
    <OutcomePage
      icon={
        <IconTile size={144} radius={56} accessibilityLabel="Ícone de envio de email">
          <SendEmailIcon />
        </IconTile>
      }
      title="Enviamos um email para você."
      text="Você vai receber um e-mail de confirmação em breve, caso não receba entrar em contato com o seu RH ou Suporte."
      textRef={message}
      buttonLabel="Fechar"
      onPress={() => navigate(ONBOARDING_SCREEN.WELCOME)}
    />
  );
};
