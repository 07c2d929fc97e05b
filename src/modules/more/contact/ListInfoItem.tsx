import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

export interface ListInfoItemProps {
  label: string;
  value: string;
  onPress?: () => void;
  /** For a row that only shows information and can't be pressed. */
  disabled?: boolean;
  /** The text of the row's button. */
  labelButton?: string;
}

/**
 * A label above its value. A press anywhere on the row works. For screen readers only the row's button
 * can be pressed.
 */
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
