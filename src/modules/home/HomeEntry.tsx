/*
 * Draws a pressable row with an icon on the left and a title above a description on the right. The
 * whole row is one button for a screen reader, and the texts serve as its label and hint.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface HomeEntryProps {
  Icon: LucideIcon;
  title: string;
  /**
   * Shown below the title and also read aloud as the hint.
   */
  description: string;
  /**
   * Replaces the title as the spoken name, for example "Buscar Credenciados" for the entry that
   * shows "Rede credenciada".
   */
  accessibilityLabel?: string;
  onPress: () => void;
}

/** A card that opens one of the app's functions. */
export const HomeEntry = ({
  Icon,
  title,
  description,
  accessibilityLabel = title,
  onPress,
}: HomeEntryProps) => (
  <TouchableRipple
    borderless
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    accessibilityHint={description}
    onPress={onPress}
    style={styles.entry}
  >
    <View style={styles.row}>
      <Icon size={28} color={theme.palette.primary.main} />
      <View style={styles.texts}>
        <TheText weight="medium" color="textSecondary">
          {title}
        </TheText>
        <TheText variant="body2">{description}</TheText>
      </View>
    </View>
  </TouchableRipple>
);

/**
 * The texts take the width that the icon leaves, so a long description wraps beside it.
 */
const styles = StyleSheet.create({
  entry: {
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme.palette.background.paper,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 2 },
});
