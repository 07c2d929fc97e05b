import { Pressable, type PressableProps, StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

interface SurfaceProps extends ViewProps {
  /** Makes the whole card a button. */
  onPress?: PressableProps['onPress'];
  /** Adds a thin border, for cards on white pages. */
  outlined?: boolean;
}

/** A flat card around things that belong together. */
export const Surface = ({ onPress, outlined, style, ...view }: SurfaceProps) => {
  const look = [styles.card, outlined && styles.outlined, style];
  if (!onPress) return <View {...view} style={look} />;
  return (
    <Pressable
      accessibilityRole="button"
      {...view}
      onPress={onPress}
      style={({ pressed }) => [look, pressed && styles.pressed]}
    />
  );
};

const styles = StyleSheet.create({
  card: {
    padding: space.md,
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral.white,
  },
  outlined: { borderWidth: border.width.hairline, borderColor: palette.neutral[200] },
  pressed: { opacity: 0.72 },
});
