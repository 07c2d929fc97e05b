import { TheText } from '@/components/TheText';
import { TextLink } from './TextLink';

/** The notice that names the captcha's provider. */
export const RecaptchaFooter = () => (
  <TheText
    variant="body3"
    align="center"
    accessibilityLabel="Este site é protegido pelo ricapxa e são aplicáveis a Política de Privacidade e os Termos de Serviço do Google."
  >
    Este site é protegido pelo reCAPTCHA e são aplicáveis a{' '}
    <TextLink
      underline
      href="https://policies.google.com/privacy?hl=pt-BR"
      accessibilityLabel="Política de Privacidade"
    >
      Política de Privacidade
    </TextLink>{' '}
    e os{' '}
    <TextLink
      underline
      href="https://policies.google.com/terms?hl=pt-BR"
      accessibilityLabel="Termos de Serviço"
    >
      Termos de Serviço
    </TextLink>{' '}
    do Google.
  </TheText>
);
