/*
 * Draws one of five views from the state that `useNearbyStores` holds: the skeleton, the missing
 * permission, the failure, the empty answer or the strip of stores. The hook owns the stores and
 * the loading; the only state kept here is whether the help for a refused permission is open. A
 * press on "Ver mais" goes through `useWhenReady`, so one that comes during loading waits for the
 * outcome.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SectionTitle } from '@/components/SectionTitle';
import { VornaText } from '@/components/VornaText';
import type { NearbyPharmacy } from '@/records/establishment';
import { useNavigation, useWhenReady } from '@/services/navigation';
import { theme } from '@/theme';
import { CardPharmacy } from './CardPharmacy';
import { EmptyState } from './EmptyState';
import { logAnalyticsNetwork } from './logAnalyticsNetwork';
import { ModalPermission } from './ModalPermission';
import { SkeletonStoresNearby } from './SkeletonStoresNearby';
import { useNearbyStores } from './useNearbyStores';
import { useOpenMaps } from './useOpenMaps';

const { space } = theme.v2;

/** The home's section of stores with the best prices, in two rows that scroll sideways. */
export const StoresNearby = () => {
  const { navigate } = useNavigation();
  const nearby = useNearbyStores();
  const { stores, userId, isPermitted, load } = nearby;
  const [isHelpVisible, showHelp] = useState(false);
  // A refusal opens the help, and a grant sets it to hidden. Loading isn't started here: the hook
  // does that by itself when its `isPermitted` becomes true.
  const requestPermission = async () => showHelp(!(await nearby.requestPermission()));

  // The permission is checked first, because without it the hook isn't loading either, and the
  // page would open with stores that were never looked for. After a failure the press ends here,
  // as the section already shows the error. An answer with no stores still opens the page, with an
  // empty list.
  const [openList, isListAwaited] = useWhenReady(!nearby.isLoading, () => {
    if (!isPermitted) return requestPermission();
    if (nearby.hasFailed) return;
    logAnalyticsNetwork('click_ver_mais_rede_preco', {
      user_id: userId,
      origem_tela: 'Home',
      qtd_redes_exibidas: stores.length,
    });
    navigate('pharmacy-navigator', {
      screen: 'pharmacy-list',
      params: { list: stores },
    });
  });
  const handleSeeMore = () => {
    // After a failure the press also starts a new search, and it has to start before `openList`,
    // so that the press waits for the new answer instead of ending at the old failure.
    if (nearby.hasFailed) load();
    openList();
  };

  return (
    <View style={styles.section}>
      <SectionTitle action={{ label: 'Ver mais', onPress: handleSeeMore, isBusy: isListAwaited }}>
        Redes com melhor preço*
      </SectionTitle>
      {nearby.isLoading ? (
        <SkeletonStoresNearby />
      ) : !isPermitted ? (
        <EmptyState type="noPermission" onPress={requestPermission} />
      ) : nearby.hasFailed ? (
        <EmptyState type="error" onPress={load} />
      ) : stores.length === 0 ? (
        <EmptyState type="noNetwork" onPress={load} />
      ) : (
        <>
          <Stores stores={stores} userId={userId} />
          <VornaText kind="caption" tone="quiet">
            *Refere-se ao preço de balcão das redes parceiras.
          </VornaText>
        </>
      )}
      <ModalPermission isVisible={isHelpVisible} setIsVisible={showHelp} />
    </View>
  );
};

interface StoresProps {
  stores: readonly NearbyPharmacy[];
  userId?: string | null;
}

/**
 * Each group of two becomes one column, so the order of the list runs down first and then
 * sideways: five stores fill columns of 2, 2 and 1.
 */
const Stores = ({ stores, userId }: StoresProps) => {
  const { handleOpenMaps } = useOpenMaps(userId);
  // A column is 300 wide at most and leaves at least 80 of the screen free: a width of 360 gives
  // 280, and from 380 on it stays at 300.
  const { width } = useWindowDimensions();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.columns}
    >
      {groupInRows(stores, 2).map((column) => (
        <View key={column[0]?.id} style={[styles.column, { width: Math.min(300, width - 80) }]}>
          {column.map((store) => (
            <CardPharmacy
              key={store.id}
              inStrip
              name={store.name}
              address={store.address}
              distance={store.distance}
              onPress={() => handleOpenMaps(store.latitude, store.longitude, store.name)}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
};

/** Splits the list into groups of `size` items. The last group may be smaller. */
const groupInRows = <Item,>(list: readonly Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, index) =>
    list.slice(index * size, (index + 1) * size),
  );

const styles = StyleSheet.create({
  section: { gap: space.sm },
  // Removes the page's margin, so that the strip reaches both edges of the screen.
  strip: { marginHorizontal: -space.lg },
  columns: { gap: space.sm, paddingHorizontal: space.lg },
  column: { gap: space.sm },
});
