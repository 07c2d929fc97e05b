import { VornaText } from '@/components/VornaText';
import { linking } from '@/platform/linking';
import { settings } from '@/settings';
import { WarningCardLogin } from './WarningCardLogin';

/** The account is blocked: whom to ask. */
export const BlockedAccess = () => (
  <WarningCardLogin
    typeCard="error"
    textElement={
      <VornaText kind="secondary">
        Seu acesso está bloqueado devido às muitas tentativas falhas ao logar. Por favor, entre em
        contato com nosso time de atendimento via{' '}
        <VornaText
          kind="secondary"
          tone="link"
          accessibilityRole="link"
          onPress={() => void linking.open(settings.SUPPORT_WHATSAPP_URL).catch(() => undefined)}
        >
          Whatsapp
        </VornaText>
        .
      </VornaText>
    }
  />
);
