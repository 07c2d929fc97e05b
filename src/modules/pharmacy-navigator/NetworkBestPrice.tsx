/*
 * Draws one list whose header, rows, empty state and footer all follow from the pharmacies passed
 * in. The beneficiary service supplies the person's identity, which goes to the maps hook, and a
 * feature flag, which picks one of two banners. The introduction and the footnote about its
 * asterisk appear together, and only when there is at least one pharmacy. Pressing a card hands
 * its coordinates and name to the maps handler.
 */
import MapPinOff from 'lucide-react-native/icons/map-pin-off';
import { FlatList, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconTile } from '@/components/icons';
import { useInsets } from '@/components/Screen';
import { VornaText } from '@/components/VornaText';
import { CardPharmacy, useOpenMaps } from '@/flows/best-prices';
import type { NearbyPharmacy } from '@/records/establishment';
import { useBeneficiaryService } from '@/services/beneficiary';
import { theme } from '@/theme';
import bannerWithStore from '../../../assets/images/pharmacyListBannerWithDorvi.png';
import banner from '../../../assets/images/pharmacyListBannerWithoutDorvi.png';

const { palette, space } = theme.v2;

/** Lists all pharmacies below a banner. The banner also shows the on-line pharmacy if the company has it. */
export const NetworkBestPrice = ({
  listPharmacies,
}: {
  /**
   * Rows keep the order given here, as nothing below sorts or filters them. A row without an id
   * takes its index as key, so ids that are present have to be unique.
   */
  listPharmacies: readonly NearbyPharmacy[];
}) => {
  const [{ beneficiary }, { getFeatureFlag }] = useBeneficiaryService();
  // The person may still be missing. The hook then gets undefined instead of being skipped,
  // because hooks have to run in the same order on every render.
  const { handleOpenMaps } = useOpenMaps(beneficiary.person?.identity);
  // A change of window size renders the list again, so the banner follows a rotation. Its height
  // is a fifth of the window's: a height of 800 gives 160.
  const { width, height } = useWindowDimensions();
  const { bottom } = useInsets();

  return (
    <FlatList
      data={listPharmacies}
      keyExtractor={({ id }, index) => id ?? String(index)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + space.xxl }]}
      ListHeaderComponent={
        <View style={styles.top}>
          <Image
            source={getFeatureFlag('HabilitaTavelmiraStoreApp') ? bannerWithStore : banner}
            resizeMode="contain"
            style={[styles.banner, { width, height: height * 0.2 }]}
          />
          {listPharmacies.length > 0 && (
            <VornaText tone="quiet">
              Encontre os melhores preços* nas redes parceiras listadas abaixo. É só escolher onde
              quer comprar e aproveitar.
            </VornaText>
          )}
        </View>
      }
      ListEmptyComponent={
        <View style={styles.empty}>
          <IconTile size={96} color={palette.neutral[100]}>
            <MapPinOff size={40} color={palette.neutral[700]} />
          </IconTile>
          <VornaText kind="section" centred>
            Nenhuma rede disponível nesta região
          </VornaText>
          <VornaText tone="quiet" centred>
            No momento, não há redes próximas à sua localização.
          </VornaText>
        </View>
      }
      renderItem={({ item }) => (
        <CardPharmacy
          name={item.name}
          address={item.address}
          distance={item.distance}
          onPress={() => handleOpenMaps(item.latitude, item.longitude, item.name)}
        />
      )}
      ListFooterComponent={
        listPharmacies.length > 0 ? (
          <VornaText kind="caption" tone="quiet" style={styles.note}>
            *Refere-se ao preço de balcão das redes parceiras.
          </VornaText>
        ) : null
      }
    />
  );
};

/**
 * The gap of the content already puts space.sm above the footer, so note adds just the difference
 * and the distance comes to space.md.
 */
const styles = StyleSheet.create({
  content: { gap: space.sm, paddingTop: space.md, paddingHorizontal: space.lg },
  top: { marginBottom: space.xs },
  // Removes the page's margin, so that the banner reaches both edges of the screen.
  banner: { marginHorizontal: -space.lg, marginBottom: space.lg },
  note: { marginTop: space.md - space.sm },
  empty: { alignItems: 'center', gap: space.md, paddingVertical: space.lg },
});
