/*
 * Draws one pressable row with a title and an icon at its right end. The caller owns the
 * selection: a press only calls `onSelect`, and the row changes its look when `selected` comes
 * back changed.
 */
import Check from 'lucide-react-native/icons/check';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface InviteListItemProps {
  title: string;
  selected?: boolean;
  onSelect: () => void;
}

/**
 * The state is also passed on in `accessibilityState`, because the label is the bare title and a
 * screen reader would otherwise not learn what the colours and the icon show.
 */
export const InviteListItem = ({ title, selected = false, onSelect }: InviteListItemProps) => (
  <TouchableRipple
    borderless
    accessibilityRole="button"
    accessibilityLabel={title}
    accessibilityState={{ selected }}
    onPress={onSelect}
    style={[styles.item, selected && styles.selected]}
  >
    <View style={styles.row}>
      <TheText weight="medium" color={selected ? 'white' : 'textSecondary'} style={styles.title}>
        {title}
      </TheText>
      {selected ? (
        <Check size={24} color={palette.common.white} />
      ) : (
        <Plus size={24} color={palette.primary.main} />
      )}
    </View>
  </TouchableRipple>
);

const { palette } = theme;

const styles = StyleSheet.create({
  item: { borderRadius: theme.roundness, backgroundColor: palette.common.white },
  selected: { backgroundColor: palette.primary.main },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56, padding: 16 },
  title: { flex: 1 },
});
