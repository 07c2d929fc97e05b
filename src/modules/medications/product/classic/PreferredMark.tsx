/*
 * Shows an icon and a line of text for a product on or off the preferred list, with the discount
 * below. It decides nothing itself: callers pass the finished text and the flag.
 */
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { PreferredListIcon } from './marks';

interface PreferredMarkProps {
  isOnList: boolean;
  discount: string;
}

/** Tells whether a product is on the preferred list, and its minimum discount. */
export const PreferredMark = ({ isOnList, discount }: PreferredMarkProps) => {
  // A colour name for the texts. The icon takes a palette value instead, so the same choice is
  // made again there, and both must change together.
  const color = isOnList ? 'primary' : 'darkgrey';
  return (
    <View style={styles.column}>
      <View style={styles.line}>
        <View>
          <PreferredListIcon
            color={isOnList ? theme.palette.primary.main : theme.palette.grey.dark}
          />
        </View>
        <TheText variant="body2" color={color} style={styles.text}>
          {isOnList ? 'Lista Tavelmira' : 'Fora da lista Tavelmira'}
        </TheText>
      </View>
      <TheText variant="body2" weight="medium" color={color}>
        {discount}
      </TheText>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
