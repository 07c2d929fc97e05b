/*
 * Shows the establishments handed over by the route, with the search distance given as the title's
 * accessibility hint.
 */
import { Page } from '@/components/Page';
import { NotFoundError } from '@/components/QueryOutcome';
import { useNavigation } from '@/services/navigation';
import { EstablishmentListVorna } from './EstablishmentListVorna';
import { useCloseToMe } from './useCloseToMe';

/** Lists the establishments that the map shows, in the new interface. */
export const CloseToMeVornaScreen = () => {
  const { navigate } = useNavigation();
  // isLoading is left out on purpose of the layout: rows appear at once with the hearts they came
  // with, and useCloseToMe corrects these when the favourites arrive, unless a heart was pressed
  // meanwhile.
  const { establishments, cardNumber, distanceInKm } = useCloseToMe();
  return (
    <Page
      scrolls={false}
      header={{
        title: 'Redes credenciadas',
        titleAccessibilityHint: `Distância de até ${distanceInKm} km da localização selecionada`,
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
        onPressBack: () => navigate('authorized-network/map-vorna'),
      }}
    >
      <EstablishmentListVorna
        establishments={establishments}
        cardNumber={cardNumber}
        isLoading={false}
        empty={<NotFoundError />}
      />
    </Page>
  );
};
