/*
 * Shows the favourites in a page with a header, or a full outcome page if loading failed and there
 * is nothing to list. useFavourites owns the rows and the load state; the retry button and the
 * list's refresh both run its load. A heart that is removed in a row takes that row out through
 * the hook, so the empty block can also appear without a reload.
 */
import Heart from 'lucide-react-native/icons/heart';
import { IconTile } from '@/components/icons';
import { NotFoundFavoriteProducts } from '@/components/illustrations';
import { EmptyBlock } from '@/components/Notice';
import { OutcomePage } from '@/components/OutcomePage';
import { Page } from '@/components/Page';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { EstablishmentListVorna } from '../lists/EstablishmentListVorna';
import { LOAD_FAILED, useFavourites } from './useFavourites';

/** The favourites of the active card, in the new interface. */
export const FavoritesVornaScreen = () => {
  const { returnTo } = useNavigation();
  const { establishments, cardNumber, isLoading, hasFailed, load } = useFavourites('vorna');
  // Shared by the header, the outcome page and the empty block, so all three lead to the map.
  const leave = () => returnTo('authorized-network/map-vorna');

  // load changes hasFailed when an answer arrives, not when it starts. During a retry this page
  // therefore stays, with isBusy set.
  if (hasFailed && establishments.length === 0) {
    return (
      <OutcomePage
        illustration={NotFoundFavoriteProducts}
        title={LOAD_FAILED}
        buttonLabel="Tentar novamente"
        isBusy={isLoading}
        onPress={load}
        alternatives={[{ label: 'Voltar', onPress: leave }]}
      />
    );
  }
  // The list inside scrolls by itself. A FlatList within a ScrollView of the same direction would
  // lose its windowing.
  return (
    <Page
      scrolls={false}
      header={{
        title: 'Redes favoritas',
        titleAccessibilityHint: 'Tela de Redes favoritas',
        backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
        onPressBack: leave,
      }}
    >
      <EstablishmentListVorna
        establishments={establishments}
        cardNumber={cardNumber}
        isLoading={isLoading}
        onRefresh={load}
        empty={
          <EmptyBlock
            picture={
              <IconTile size={64}>
                <Heart size={28} color={theme.v2.palette.primaryVorna.key} />
              </IconTile>
            }
            action={{ label: 'Buscar redes', onPress: leave }}
          >
            Toque no coração de uma rede para encontrá-la aqui.
          </EmptyBlock>
        }
      />
    </Page>
  );
};
