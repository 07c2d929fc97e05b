/*
 * Draws a clock icon beside the opening hours, which `openingHours` works out as text from the
 * establishment.
 */
import Clock from 'lucide-react-native/icons/clock';
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import type { Establishment } from '@/records/establishment';
import { theme } from '@/theme';
import { openingHours } from '../texts';

const { palette, space } = theme.v2;

export const OpeningHours = ({ item }: { item: Establishment }) => (
  <View style={styles.hours}>
    <Clock size={16} color={palette.neutral[700]} />
    <VornaText kind="secondary" tone="quiet">
      {openingHours(item)}
    </VornaText>
  </View>
);

/**
 * `alignItems` centres the icon on the text, so no top margin is needed as for the address's pin.
 */
const styles = StyleSheet.create({
  hours: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
