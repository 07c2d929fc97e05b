import { useCallback } from 'react';
import { logEvent, logScreenView } from '@/services/analytics';
import { useFocusEffect } from '@/services/navigation';
import { SupportPage } from './SupportPage';

/** The industry's discount programmes whose documents can be read here. */
export const SupportProgramsScreen = () => {
  useFocusEffect(
    useCallback(() => {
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
