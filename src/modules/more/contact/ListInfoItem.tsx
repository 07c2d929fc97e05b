import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

export interface ListInfoItemProps {
  label: string;
  value: string;
  onPress?: () => void;
  /** Nothing to press: the row only tells. */
  disabled?: boolean;
  /** What a press does. */
  labelButton?: string;
}

/** A label above its value. The whole row takes a press; the screen reader finds its action alone. */
export const ListInfoItem = ({
  label,
  value,
  onPress,
  disabled = false,
  labelButton,
}: ListInfoItemProps) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.texts}>
      <VornaText kind="action">{label}</VornaText>
      <VornaText kind="secondary" tone="quiet">
        {value}
      </VornaText>
    </View>
    {!disabled && labelButton ? (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={labelButton}
        accessibilityHint={label}
        hitSlop={14}
        onPress={onPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <VornaText kind="label" tone="link">
          {labelButton}
        </VornaText>
      </Pressable>
    ) : null}
  </Pressable>
);

const { space } = theme.v2;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
  },
  texts: { flex: 1, gap: 2 },
  pressed: { opacity: 0.72 },
});
