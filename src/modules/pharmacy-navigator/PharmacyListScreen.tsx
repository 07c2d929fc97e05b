/*
 * Shows the pharmacies that arrive in the route's parameters and loads none itself, so a missing
 * list leads to the empty state.
 */
import { Page } from '@/components/Page';
import { useNavigation, useRoute } from '@/services/navigation';
import { NetworkBestPrice } from './NetworkBestPrice';

export const PharmacyListScreen = () => {
  const { navigate } = useNavigation();
  const { params } = useRoute<'pharmacy-list'>();
  return (
    <Page
      scrolls={false}
      header={{
        title: 'Redes com melhor preço',
        titleAccessibilityHint: 'Tela das redes com melhor preço',
        // Names its target instead of going back one step, so it leads to the home from wherever
        // the list was opened.
        onPressBack: () =>
          navigate('home-vorna-benefits', {
            screen: 'home-vorna-benefits/main',
          }),
      }}
    >
      <NetworkBestPrice listPharmacies={params?.list ?? []} />
    </Page>
  );
};
