/*
 * Draws a caption on a coloured ground, with both colours taken from one entry of `variants`.
 * Other view props go to the outer `View`, and the caller's `style` comes last, so it can override
 * even the ground colour.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface TagProps extends ViewProps {
  label?: string;
  variant?: keyof typeof variants;
}

/** A short label with a coloured, rounded background. */
export const Tag = ({ label = 'label', variant = 'green', style, ...view }: TagProps) => {
  const { ground, text } = variants[variant];
  return (
    <View {...view} style={[styles.tag, { backgroundColor: ground }, style]}>
      <VornaText
        kind="caption"
        accessibilityLabel={label}
        accessibilityHint={label}
        style={{ color: text }}
      >
        {label}
      </VornaText>
    </View>
  );
};

const { palette, border } = theme.v2;

/**
 * The keys of this table are the permitted values of `variant`, so a new entry extends the prop's
 * type by itself. Each entry needs both `ground` and `text`.
 */
const variants = {
  green: { ground: palette.primaryBrand[100], text: palette.primaryBrand[900] },
  gray: { ground: palette.neutral[200], text: palette.neutral[900] },
  red: { ground: palette.supportDanger[0], text: palette.supportDanger[700] },
} as const;

/**
 * `flex-start` keeps the tag as wide as its text. Without it, the tag would stretch across a
 * column.
 */
const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: border.radius.lg,
  },
});
