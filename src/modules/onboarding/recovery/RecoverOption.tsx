import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';

interface RecoverOptionProps {
  description?: string;
  /** The option's icon. */
  data: ReactElement;
  /** The button or link that chooses this option. */
  children: ReactElement;
}

/** Shows a way to get a new password. */
export const RecoverOption = ({ description = '', data, children }: RecoverOptionProps) => (
  <View style={styles.option}>
    {data}
    <TheText accessibilityLabel={description} style={styles.text}>
      {description}
    </TheText>
    {children}
  </View>
);

const { palette, border, space } = theme.v2;

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 56,
    paddingLeft: space.md,
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[200],
    borderRadius: border.radius.sm,
  },
  text: { flex: 1 },
});
