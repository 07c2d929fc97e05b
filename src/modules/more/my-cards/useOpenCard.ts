import { useMemo } from 'react';
import type { WalletCard } from '@/records/card';
import type { PharmacyCardParams } from '@/routes/more';
import { logEvent, logScreenView } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';

/** Opens the details of a card, and logs the events for it. */
export function useOpenCard() {
  const { navigate } = useNavigation();

  return useMemo(() => {
    /** Pharmacy cards and wallet cards are logged as the same screen. */
    const open = (type: string | undefined, navigateToIt: () => void) => {
      logEvent('click_detalhe_cartao', { tipo_beneficiario: type });
      navigateToIt();
      logScreenView('detalhe_cartao', 'more/card-details-pharmacy');
    };

    return {
      openPharmacyCard: (params: PharmacyCardParams) =>
        open(params.card.type, () =>
          navigate('more', { screen: 'more/card-details-pharmacy', params }),
        ),
      openWalletCard: (card: WalletCard) =>
        open(undefined, () =>
          navigate('more', { screen: 'more/card-details-vorna', params: { card } }),
        ),
      createVirtualCard: () => navigate('more', { screen: 'more/card-details-vorna' }),
    };
  }, [navigate]);
}
