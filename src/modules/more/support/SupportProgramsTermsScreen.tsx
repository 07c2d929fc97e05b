import { useCallback } from 'react';
import { logEvent } from '@/services/analytics';
import { type Target, useFocusEffect } from '@/services/navigation';
import { settings } from '@/settings';
import { SupportPage } from './SupportPage';

/** One programme's documents: the sections of one page. */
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

/** The page from its start, or from that section on. */
const section = (part?: number): Target => [
  'terms-vorna',
  {
    screen: 'terms-vorna/view',
    params: { type: 'termsProgram', uri: settings.URL_PROGRAM, title: 'Orquelo', part },
  },
];
