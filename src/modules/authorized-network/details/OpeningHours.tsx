import Clock from 'lucide-react-native/icons/clock';
import { StyleSheet, View } from 'react-native';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import type { Establishment } from '@/records/establishment';
import { theme } from '@/theme';
import { openingHours } from '../texts';

const { palette, space } = theme.v2;

/** When it is open; what never closes is found at a glance. */
export const OpeningHours = ({ item }: { item: Establishment }) =>
  item.is24Hours ? (
    <StatusPill state="success" icon={<Clock size={12} color={palette.supportSucess[600]} />}>
      {openingHours(item)}
    </StatusPill>
  ) : (
    <View style={styles.hours}>
      <Clock size={16} color={palette.neutral[700]} />
      <VornaText kind="secondary" tone="quiet">
        {openingHours(item)}
      </VornaText>
    </View>
  );

const styles = StyleSheet.create({
  hours: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
