import { useMemo } from 'react';
import { analytics } from '@/platform/analytics';
import type { WalletCard } from '@/records/card';
import type { PharmacyCardParams } from '@/routes/more';
import { logEvent } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';

/** Opens the details of a card, and tells that somebody looks at one. */
export function useOpenCard() {
  const { navigate } = useNavigation();

  return useMemo(() => {
    const logOpening = (type?: string) => {
      logEvent('click_detalhe_cartao', { tipo_beneficiario: type });
      analytics.logScreenView('detalhe_cartao', 'more/card-details-pharmacy');
    };

    return {
      openPharmacyCard: (params: PharmacyCardParams) => {
        navigate('more', { screen: 'more/card-details-pharmacy', params });
        logOpening(params.card.type);
      },
      openWalletCard: (card: WalletCard) => {
        navigate('more', { screen: 'more/card-details-vorna', params: { card } });
        logOpening();
      },
      createVirtualCard: () => navigate('more', { screen: 'more/card-details-vorna' }),
    };
  }, [navigate]);
}
