import { StyleSheet, View } from 'react-native';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import type { NearbyPharmacy } from '@/records/establishment';
import { theme } from '@/theme';
import { ChainLogo } from './ChainLogo';

interface CardPharmacyProps extends Pick<NearbyPharmacy, 'name' | 'address' | 'distance'> {
  /** In a strip all cards are of one height. */
  inStrip?: boolean;
  onPress: () => void;
}

/** A store of a partner chain; a press leads there. */
export const CardPharmacy = ({
  name,
  address,
  distance,
  inStrip = false,
  onPress,
}: CardPharmacyProps) => {
  const lines = inStrip ? 1 : undefined;
  const far = `${distance.toFixed(1)} km`;
  return (
    <Surface
      outlined
      accessibilityLabel={`${name}. ${address}. ${far}`}
      onPress={onPress}
      style={styles.card}
    >
      <ChainLogo name={name} />
      <View style={styles.texts}>
        <VornaText kind="strong" numberOfLines={lines}>
          {name}
        </VornaText>
        <VornaText kind="secondary" tone="quiet" numberOfLines={lines}>
          {address}
        </VornaText>
        <VornaText kind="secondary" tone="quiet">
          {far}
        </VornaText>
      </View>
    </Surface>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: theme.v2.space.sm },
  texts: { flex: 1 },
});
