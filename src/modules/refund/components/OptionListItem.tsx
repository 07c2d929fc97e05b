/*
 * Draws one row of a list in which a single option can be chosen. The row doesn't remember a
 * press: it calls `onPress`, and the parent answers with a new `selected`, which sets the radio
 * state, the colour of the name and the check mark together.
 */
import Check from 'lucide-react-native/icons/check';
import { Pressable, StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface OptionListItemProps {
  name: string;
  selected: boolean;
  onPress: () => void;
  /**
   * The start of both test ids: "bank" gives "bank-onPress" and "bank-label".
   */
  testName: string;
}

/** An option of a list, with a check mark if it is chosen. */
export const OptionListItem = ({ name, selected, onPress, testName }: OptionListItemProps) => (
  <View>
    <Pressable
      testID={`${testName}-onPress`}
      accessibilityRole="radio"
      aria-checked={selected}
      accessibilityLabel={name}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.name}>
        <TheText
          variant="h5"
          color={selected ? 'primary' : 'textSecondary'}
          testID={`${testName}-label`}
        >
          {name}
        </TheText>
      </View>
      <View style={styles.mark}>
        {selected && <Check size={20} color={theme.palette.primary.main} />}
      </View>
    </Pressable>
    <Hr />
  </View>
);

/**
 * The column of the mark keeps its 10 % while it is empty, so choosing an option doesn't make its
 * name wrap differently.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingVertical: 12 },
  pressed: { opacity: 0.5 },
  name: { width: '90%' },
  mark: { width: '10%', alignItems: 'flex-end' },
});
