/*
 * Passes a single fixed entry to the shared support list, and logs a screen view and an event each
 * time the screen gains focus.
 */
import { useCallback } from 'react';
import { logEvent, logScreenView } from '@/services/analytics';
import { useFocusEffect } from '@/services/navigation';
import { SupportPage } from './SupportPage';

/** Lists the pharmaceutical industry's discount programmes, to read their documents. */
export const SupportProgramsScreen = () => {
  useFocusEffect(
    useCallback(() => {
      // `qtd_programas` is a fixed number that matches the one entry below, so both have to change
      // together.
      logScreenView('regulamentos_pbm');
      logEvent('visualizacao_lista_regulamentos', { qtd_programas: 1 });
    }, []),
  );

  return (
    <SupportPage
      entries={[
        {
          label: 'Programa Orquelo',
          accessibilityHint: 'Visualizar Programa Orquelo',
          target: ['more/support-programs-terms'],
        },
      ]}
    />
  );
};
