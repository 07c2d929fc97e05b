import { StyleSheet, View } from 'react-native';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import type { NearbyPharmacy } from '@/records/establishment';
import { theme } from '@/theme';
import { ChainLogo } from './ChainLogo';

interface CardPharmacyProps extends Pick<NearbyPharmacy, 'name' | 'address' | 'distance'> {
  /** Whether the card is in a horizontal strip, where all cards have the same height. */
  inStrip?: boolean;
  onPress: () => void;
}

/** A store of a partner chain. A press opens the way to it in a maps app. */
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
