import Store from 'lucide-react-native/icons/store';
import { memo, type ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, Text, View } from 'react-native';
import { theme } from '@/theme';
import { ShortcutItemSkeleton } from './ShortcutsSkeleton';

const { v2 } = theme;

const SHORTCUT_EDGE = 88;

export interface ShortcutItemProps extends Omit<PressableProps, 'children' | 'style'> {
  label?: string;
  icon?: ReactNode;
  bgColor?: string;
  showLabel?: boolean;
  isLoading?: boolean;
  /** The width of the circle. */
  size?: number;
}

/** A round button with a label, which opens a feature. */
export const ShortcutItem = memo(function ShortcutItem({
  label = '',
  icon,
  bgColor,
  showLabel = true,
  isLoading = false,
  accessibilityHint = '',
  size,
  ...touchable
}: ShortcutItemProps) {
  const { neutral } = v2.palette;
  const edge = size || SHORTCUT_EDGE;

  return (
    <Pressable
      testID="shortcutItemButton"
      accessibilityRole="button"
      // A visible label already names the button.
      accessibilityLabel={showLabel ? undefined : label}
      {...touchable}
      disabled={isLoading || touchable.disabled}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      {isLoading ? (
        <ShortcutItemSkeleton />
      ) : (
        <>
          <View
            // The icon is hidden from screen readers if there is a label.
            aria-hidden={showLabel}
            style={[
              styles.circle,
              {
                width: edge,
                height: edge,
                borderRadius: v2.border.radius.max,
                backgroundColor: bgColor ?? neutral[200],
              },
            ]}
          >
            {/* This view keeps the icon from shrinking in a small circle. */}
            <View>{icon ?? <Store size={32} color={neutral[950]} />}</View>
          </View>
          {showLabel && (
            <Text
              numberOfLines={2}
              // Larger letters would break names within a word.
              maxFontSizeMultiplier={1.2}
              accessibilityLabel={label}
              accessibilityHint={accessibilityHint}
              style={[
                styles.label,
                {
                  fontFamily: v2.font.family.regular,
                  fontSize: v2.font.size.bodyXs,
                  color: neutral[950],
                },
              ]}
            >
              {label}
            </Text>
          )}
        </>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  tile: { width: SHORTCUT_EDGE, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  circle: { padding: 28, alignItems: 'center', justifyContent: 'center' },
  // The longest word of a name is wider than the circle, so it takes some of the gap beside it.
  label: {
    maxWidth: SHORTCUT_EDGE + 12,
    marginTop: 8,
    marginHorizontal: -6,
    textAlign: 'center',
  },
});
