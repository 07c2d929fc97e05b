/*
 * Tells the person that a confirmation e-mail is on its way, and offers a single button that
 * closes the registration. The page sends no request and doesn't watch for the confirmation, so it
 * stays until the person leaves it.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { useAccessibilityFocus } from '@/components/Header';
import { IconTile, SendEmailIcon } from '@/components/icons';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

/** Shown after a registration, until the person has confirmed the e-mail address. */
export const WaitingForConfirmEmailScreen = () => {
  // Closing leads to the welcome screen, not back to the form that was just sent.
  const { navigate } = useNavigation();
  const [message, focusMessage] = useAccessibilityFocus();

  // Waits for the first render, because the ref points at the text only then. The focus goes to
  // the explanation, not to the title above it.
  useEffect(focusMessage, [focusMessage]);

  // The header has no left button, so "Fechar" is the one control on the page.
  return (
    <Page header={{ title: '', showLeftButton: false }} contentStyle={styles.content}>
      <IconTile
        size={144}
        radius={56}
        color={theme.v2.palette.primaryVorna[100]}
        accessibilityLabel="Ícone de envio de email"
      >
        <SendEmailIcon />
      </IconTile>
      <VornaText kind="header" centred style={styles.title}>
        Enviamos um email para você.
      </VornaText>
      <VornaText ref={message} kind="secondary" tone="quiet" centred style={styles.message}>
        Você vai receber um e-mail de confirmação em breve, caso não receba entrar em contato com o
        seu RH ou Suporte.
      </VornaText>
      <Button label="Fechar" size="lg" fullWidth onPress={() => navigate('onboarding/welcome')} />
    </Page>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 48 },
  title: { marginTop: 32, marginBottom: 16 },
  message: { marginBottom: 16 },
});
