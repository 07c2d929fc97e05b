/*
 * Draws one pressable row: an icon, a label over a description, and at the end either a text or an
 * arrow. The row holds no state and knows nothing of phones, links or screens; whoever renders it
 * passes the action as `onPressItem`. The end text is decoration within the one button, so a press
 * anywhere on the row does the same thing.
 */
import type { LucideIcon } from 'lucide-react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

export interface ContactEntryProps {
  leftIcon: LucideIcon;
  label: string;
  description: string;
  /** The text at the end of the row. Without it the row ends in an arrow. */
  rightLabel?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  onPressItem: () => void;
}

/** A row of the old interface's page for customer service. */
export const ContactEntry = ({
  leftIcon: Icon,
  label,
  description,
  rightLabel,
  accessibilityLabel,
  accessibilityHint,
  onPressItem,
}: ContactEntryProps) => (
  <TouchableRipple
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={accessibilityHint}
    onPress={onPressItem}
  >
    <View style={styles.row}>
      <Icon size={24} color={palette.primary.main} />
      <View style={styles.texts}>
        <TheText weight="medium" color="textSecondary">
          {label}
        </TheText>
        <TheText variant="body2" style={styles.description}>
          {description}
        </TheText>
      </View>
      {rightLabel ? (
        <TheText variant="body2" weight="medium" color="primary">
          {rightLabel}
        </TheText>
      ) : (
        <ChevronRight size={20} color={palette.grey.dark} />
      )}
    </View>
  </TouchableRipple>
);

/**
 * Must stay above `styles`, which reads it while the module loads. The component above may use it
 * because its body runs only later, at render.
 */
const { palette } = theme;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 16,
    paddingHorizontal: 24,
  },
  texts: { flex: 1, gap: 2 },
  description: { color: palette.grey.dark },
});
