/*
 * Draws a bar with an optional back button and title on the left and optional content on the
 * right. It keeps no state and doesn't navigate: a press only calls `onPressBack`, which
 * `ScreenHeader` fills with the way back by default. The component is memoized, so an icon or
 * right content created anew on each render makes it render again.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { theme } from '@/theme';

export interface HeaderProps
  extends Pick<ViewProps, 'importantForAccessibility' | 'accessibilityElementsHidden'> {
  /**
   * An empty title counts as none: no text is drawn, but the bar keeps its height.
   */
  title?: string;
  /**
   * Called without the press event. If it is missing, the button still shows but does nothing.
   */
  onPressBack?: () => void;
  showLeftButton?: boolean;
  /** Shown in the back button in place of the arrow. */
  customIcon?: ReactNode;
  /**
   * The left part can shrink, so a long title wraps before it pushes this out of the bar.
   */
  rightContent?: ReactNode;
  /**
   * False makes the line transparent but keeps its width, so the height of the bar doesn't change.
   */
  showBorderBottom?: boolean;
  titleAccessibilityLabel?: string;
  /**
   * Becomes the label of the title's text, so screen readers say it in place of the title. The bar
   * has a fixed hint and doesn't use this one.
   */
  titleAccessibilityHint?: string;
  /**
   * The icon has no text of its own, so this is the button's name for screen readers.
   */
  backButtonAccessibilityLabel?: string;
  backButtonAccessibilityHint?: string;
}

const { palette, font, border } = theme.v2;

/** The header bar of the new interface. */
export const Header = memo(function Header({
  title,
  onPressBack,
  showLeftButton = true,
  customIcon = <ArrowLeft size={24} color={palette.neutral[900]} />,
  rightContent,
  showBorderBottom = true,
  titleAccessibilityLabel,
  titleAccessibilityHint,
  backButtonAccessibilityLabel = 'Voltar',
  backButtonAccessibilityHint,
  importantForAccessibility = 'yes',
  accessibilityElementsHidden = false,
}: HeaderProps) {
  return (
    <View
      style={[styles.bar, !showBorderBottom && styles.withoutBorder]}
      accessibilityLabel={titleAccessibilityLabel}
      accessibilityHint="Cabeçalho da tela"
      importantForAccessibility={importantForAccessibility}
      accessibilityElementsHidden={accessibilityElementsHidden}
    >
      <View style={styles.left}>
        {showLeftButton && (
          <Pressable
            testID="header-backButton"
            accessibilityRole="button"
            accessibilityLabel={backButtonAccessibilityLabel}
            accessibilityHint={backButtonAccessibilityHint}
            onPress={() => onPressBack?.()}
            hitSlop={12}
            style={({ pressed }) => [styles.backButton, pressed && styles.pressed]}
          >
            {customIcon}
          </Pressable>
        )}
        {/* Label and hint are swapped here on purpose. The bar itself has them in the usual order. */}
        {title ? (
          <Text
            testID="header-title"
            accessibilityRole="header"
            accessibilityLabel={titleAccessibilityHint}
            accessibilityHint={titleAccessibilityLabel}
            style={styles.title}
          >
            {title}
          </Text>
        ) : null}
      </View>
      {rightContent ? <View style={styles.right}>{rightContent}</View> : null}
    </View>
  );
});

/**
 * With a one-line title at normal font size the content is 26 high, which makes 24 + 26 + 24 = 74
 * plus the border. The back button is 24 wide, and its `hitSlop` of 12 on each side makes 48 to
 * press.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    width: '100%',
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderBottomWidth: border.width.hairline,
    borderBottomColor: palette.neutral[200],
  },
  withoutBorder: { borderBottomColor: 'transparent' },
  // Gives a bar without a title the same height.
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, minHeight: 26 },
  backButton: {
    width: 24,
    height: 24,
    marginRight: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
  title: {
    flexShrink: 1,
    fontFamily: font.family.medium,
    fontSize: font.size.title3,
    lineHeight: 26,
    color: palette.neutral[900],
  },
  right: { alignItems: 'center', justifyContent: 'center', marginLeft: 16 },
});
