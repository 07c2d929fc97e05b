/*
 * Draws a section's heading with an optional link at its right end. The caller owns the link's
 * state: while it sets `isBusy`, a spinner takes the place of the link's text.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

interface SectionTitleProps {
  children: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** A link at the right end, such as "Ver todos". */
  action?: { label: string; onPress: () => void; accessibilityLabel?: string; isBusy?: boolean };
}

/**
 * The link's accessibility label falls back to its visible text. It is set on the `Pressable`
 * itself, so the button keeps its name while the spinner has replaced the text.
 */
export const SectionTitle = ({
  children,
  accessibilityLabel,
  accessibilityHint,
  action,
}: SectionTitleProps) => (
  <View style={styles.row}>
    <VornaText
      kind="section"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      style={styles.title}
    >
      {children}
    </VornaText>
    {action && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={action.accessibilityLabel ?? action.label}
        aria-busy={action.isBusy}
        onPress={action.onPress}
        hitSlop={14}
        style={({ pressed }) => pressed && styles.pressed}
      >
        {action.isBusy ? (
          <ActivityIndicator size="small" color={theme.v2.palette.primaryVorna.key} />
        ) : (
          <VornaText kind="label" tone="link">
            {action.label}
          </VornaText>
        )}
      </Pressable>
    )}
  </View>
);

/**
 * The title asks for 160 points and grows into free space. If the link doesn't fit beside it, it
 * wraps below: a link of 120 needs 160 + 16 + 120 = 296 points.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    rowGap: 4,
  },
  title: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 160,
    color: theme.v2.palette.neutral[950],
  },
  pressed: { opacity: 0.72 },
});
