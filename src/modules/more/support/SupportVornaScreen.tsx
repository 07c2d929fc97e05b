import { SupportPage } from './SupportPage';

/** Lists the terms that the person has accepted, and the documents of the discount programmes. */
export const SupportVornaScreen = () => (
  <SupportPage
    entries={[
      {
        label: 'Termos de uso - Aplicativo Tavelmira Vorna',
        accessibilityHint: 'Visualizar Termos de uso - Aplicativo Tavelmira Vorna',
        target: ['terms-vorna', { screen: 'terms-vorna/view', params: { type: 'use' } }],
      },
      {
        label: 'Política de Privacidade - Aplicativo - Vorna Benefício',
        accessibilityHint: 'Visualizar Política de Privacidade - Aplicativo - Vorna Benefício',
        target: ['terms-vorna', { screen: 'terms-vorna/view', params: { type: 'privacyPolicy' } }],
      },
      {
        label: 'Programas de Desconto',
        accessibilityHint: 'Visualizar os Termos dos Programas de Desconto',
        target: ['more/support-programs'],
      },
    ]}
  />
);
