/*
 * Shows the fixed text that tells what the card is and what it is not, in the frame that Section
 * gives.
 */
import { memo } from 'react';
import { VornaText } from '@/components/VornaText';
import { Section } from './Section';

/**
 * Without props there is nothing that could differ, so memo spares it the renders caused by its
 * parent.
 */
export const AboutSection = memo(function AboutSection() {
  return (
    <Section title="O que é Ruvo +Saúde">
      <VornaText kind="secondary" tone="hint">
        O Ruvo +Saúde não é um plano de saúde nem um seguro. É um cartão que dá acesso a descontos
        em consultas presenciais ou por telemedicina, exames, medicamentos, vacinas e cirurgias,
        além de pronto atendimento digital gratuito e ilimitado.
      </VornaText>
      <VornaText kind="secondary" tone="hint">
        Você e seus dependentes (até 4 pessoas sem custo adicional, qualquer que seja o parentesco)
        contam com as principais marcas de saúde do país, com cobertura nacional.
      </VornaText>
    </Section>
  );
});
