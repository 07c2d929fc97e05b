/*
 * Offers people who already have an account a button to the subscriber site, the same setting that
 * the "Já sou assinante" button in Ruvo opens.
 */
import { memo } from 'react';
import { Button } from '@/components/Button';
import { VornaText } from '@/components/VornaText';
import { settings } from '@/settings';
import { openBrowser } from '../openBrowser';
import { Section } from './Section';

/**
 * Takes no props, so memo keeps it from being drawn again just because the page is.
 */
export const SubscribedSection = memo(function SubscribedSection() {
  return (
    <Section title="Você já é assinante?">
      <VornaText kind="secondary" tone="hint">
        Caso você já tenha uma conta Ruvo +Saúde acesse por aqui sua conta.
      </VornaText>
      <Button
        variant="secondary"
        label="Ir para plataforma Ruvo +Saúde"
        fullWidth
        onPress={() => openBrowser(settings.URL_RUVO_SUBSCRIBER_SITE)}
      />
    </Section>
  );
});
