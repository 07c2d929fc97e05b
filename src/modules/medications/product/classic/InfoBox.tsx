/*
 * Draws a bordered row with an optional leading icon, a text that takes the remaining width, and a
 * closing check mark.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface InfoBoxProps {
  text: string;
  /** Shows the icon of the preferred list. */
  icon?: boolean;
}

/** A box with a fact about the product. */
export const InfoBox = ({ icon = false, text }: InfoBoxProps) => (
  <View style={styles.box}>
    {icon && <BadgePercent size={20} color={color} />}
    <View style={styles.text}>
      <TheText variant="body2" color="textSecondary" accessibilityLabel={text}>
        {text}
      </TheText>
    </View>
    <Check size={20} color={color} />
  </View>
);

/**
 * Shared by both icons and the border. It must stay above the styles, which read it while the
 * module loads; the component reads it only when rendering.
 */
const color = theme.palette.primary.main;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: color,
  },
  text: { flex: 1 },
});
