/*
 * Draws one of the two choices for a purchase, with or without a prescription, as a radio button
 * with an icon and a label in two texts. It keeps no state: the parent passes `selected` and has
 * to change it when `onPress` is called.
 */
import File from 'lucide-react-native/icons/file';
import FileText from 'lucide-react-native/icons/file-text';
import { Pressable, StyleSheet, View } from 'react-native';
import { onSpaceKey } from '@/components/choice';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface ReceiptOptionSelectProps {
  /** Whether this is the option "Com receita". */
  withReceipt?: boolean;
  selected?: boolean;
  onPress: () => void;
}

/** An option to see the purchase with or without a prescription. */
export const ReceiptOptionSelect = ({
  withReceipt = false,
  selected = false,
  onPress,
}: ReceiptOptionSelectProps) => {
  const Icon = withReceipt ? FileText : File;
  // The screen shows this label and "médica" as separate texts. The accessibility label joins
  // them, for example to "Com receita médica".
  const label = withReceipt ? 'Com receita' : 'Sem receita';
  // A press on the option that is already selected does nothing, so the parent hears only of a
  // change. Touch and the space key share this function and so the same rule.
  const press = () => selected || onPress();
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={`${label} médica`}
      aria-checked={selected}
      {...onSpaceKey(press)}
      onPress={press}
      style={[styles.option, selected && styles.selected]}
    >
      <View>
        <Icon size={28} color={selected ? palette.common.white : palette.primary.main} />
      </View>
      <View style={styles.label}>
        <TheText variant="body2" weight="medium" color={selected ? 'white' : 'primary'}>
          {label}
        </TheText>
        <TheText variant="body2" color={selected ? 'white' : 'primary'}>
          médica
        </TheText>
      </View>
    </Pressable>
  );
};

const { palette } = theme;

const styles = StyleSheet.create({
  option: {
    flex: 1,
    flexDirection: 'row',
    // If the letters are large, the icon moves above them.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.primary.main,
    backgroundColor: palette.common.white,
  },
  label: { flexShrink: 1 },
  selected: { backgroundColor: palette.primary.main },
});
