/*
 * Draws a full-width pressable row between two lines, with the label on the left and an optional
 * icon on the right.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface AddProductProps {
  /**
   * Shown in capitals, but given to screen readers as it was passed in.
   */
  label?: string;
  /**
   * Pushed to the right edge by the row's space-between. Without it, the label stands alone on the
   * left.
   */
  icon?: ReactNode;
  onPress?: () => void;
  /**
   * Goes to Pressable's disabled, which keeps onPress from being called. The row looks the same.
   */
  btnDisable?: boolean;
}

/** The row that adds a product. */
export const AddProduct = ({
  label = 'Adicionar produto',
  icon,
  onPress,
  btnDisable = false,
}: AddProductProps) => (
  <View>
    <Hr color={theme.palette.grey.light} />
    <Pressable
      testID="AddProduct-onPress"
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={btnDisable}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <TheText weight="medium" color="primary">
        {label.toUpperCase()}
      </TheText>
      {icon}
    </Pressable>
    <Hr color={theme.palette.grey.light} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
  },
  pressed: { opacity: 0.5 },
});
