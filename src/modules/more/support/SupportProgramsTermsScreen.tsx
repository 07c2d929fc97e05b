import { useCallback } from 'react';
import { logEvent } from '@/services/analytics';
import { type Target, useFocusEffect } from '@/services/navigation';
import { settings } from '@/settings';
import { SupportPage } from './SupportPage';

/** Lists the documents of one programme. They are sections of the same web page. */
export const SupportProgramsTermsScreen = () => {
  useFocusEffect(
    useCallback(() => {
      logEvent('clique_card_programa', { programa_id: 126, nome_programa: 'Orquelo' });
    }, []),
  );

  return (
    <SupportPage
      entries={[
        {
          label: 'Regulamento do Programa Orquelo',
          accessibilityHint: 'Visualizar Regulamento do Programa Orquelo',
          target: section(),
        },
        {
          label: 'Termos e condições de uso do Programa Orquelo',
          accessibilityHint: 'Visualizar Termos e condições de uso do Programa Orquelo',
          target: section(2),
        },
        {
          label: 'Aviso de Privacidade do Programa',
          accessibilityHint: 'Visualizar Aviso de Privacidade do Programa',
          target: section(3),
        },
      ]}
    />
  );
};

/** Opens the programme's page at a section. Without `part` the page opens at its start. */
const section = (part?: number): Target => [
  'terms-vorna',
  {
    screen: 'terms-vorna/view',
    params: { type: 'termsProgram', uri: settings.URL_PROGRAM, title: 'Orquelo', part },
  },
];
