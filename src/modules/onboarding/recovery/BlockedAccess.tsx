/*
 * Shows a fixed error card whose last word is a link that opens the support chat. The same
 * explanation is given to `LiveMessage` as one spoken sentence, because on the screen it is split
 * into nested texts to make just that word pressable.
 */
import { StyleSheet } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { openApp } from '@/flows/contact';
import { settings } from '@/settings';
import { WarningCardLogin } from './WarningCardLogin';

/** Tells that the account is blocked, with a link to the support. */
export const BlockedAccess = () => (
  <LiveMessage spoken={`Acesso bloqueado. ${EXPLANATION} Whatsapp.`}>
    <WarningCardLogin
      typeCard="error"
      textElement={
        <VornaText kind="secondary">
          {EXPLANATION}{' '}
          <VornaText
            kind="secondary"
            tone="link"
            accessibilityRole="link"
            onPress={() => void openApp(settings.SUPPORT_WHATSAPP_URL)}
            style={styles.link}
          >
            Whatsapp
          </VornaText>
          .
        </VornaText>
      }
    />
  </LiveMessage>
);

/**
 * Ends in "via" because both the card and the spoken text add the word "Whatsapp" after it.
 */
const EXPLANATION =
  'Seu acesso está bloqueado devido às muitas tentativas falhas ao logar. Por favor, entre em contato com nosso time de atendimento via';

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
