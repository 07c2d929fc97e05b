/*
 * Stacks an optional icon, title, description and buttons, each left out if it isn't given. Shared
 * styles hold what both looks have in common, and `attention` picks the set of sizes and distances
 * that is laid over them. The buttons are the same in both looks.
 */
import { memo, type ReactNode, type Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ButtonProps } from '@/components/Button';
import { ModalButtons } from '@/components/ModalContent';
import { theme } from '@/theme';

interface ModalContentRebradingProps {
  customIcon?: ReactNode;
  title?: string;
  description?: string;
  /**
   * An empty list still draws the column around the buttons, so leave the prop out if there are
   * none.
   */
  buttons?: ButtonProps[];
  /** The reference of the title, with which the screen reader's focus can be moved there. */
  focusRef?: Ref<Text>;
  /**
   * Without it the background stays unset, and what lies behind shows through.
   */
  bgColor?: string;
  /** Uses the smaller look of warnings. */
  attention?: boolean;
}

/** The content of a message or warning in the new interface. */
export const ModalContentRebrading = memo(function ModalContentRebrading({
  customIcon,
  title,
  description,
  buttons,
  focusRef,
  bgColor,
  attention = false,
}: ModalContentRebradingProps) {
  // Both looks need the same three keys, `icon`, `title` and `description`. They come after the
  // shared styles in each array, so their values win over shared ones.
  const look = attention ? attentionLook : normalLook;
  return (
    <View style={[styles.body, { backgroundColor: bgColor }]}>
      {customIcon ? (
        <View testID="modalContent-containerCustomIcon" style={[styles.icon, look.icon]}>
          {customIcon}
        </View>
      ) : null}
      {title ? (
        <Text
          ref={focusRef}
          testID="modalContent-title"
          accessibilityRole="header"
          accessibilityLabel={title}
          accessibilityHint={title}
          style={[styles.title, look.title]}
        >
          {title}
        </Text>
      ) : null}
      {description ? (
        <Text
          testID="modalContent-description"
          accessibilityLabel={description}
          accessibilityHint={description}
          style={[styles.description, look.description]}
        >
          {description}
        </Text>
      ) : null}
      {buttons && <ModalButtons buttons={buttons} />}
    </View>
  );
});

/**
 * Has to stay above the styles, which read it while the module loads. The component reads the
 * styles only when it renders, so it may stand above them.
 */
const { palette, font } = theme.v2;

/**
 * Texts are 279 wide but never wider than the room inside the padding: a parent of 320 leaves 320
 * - 2 * 24 = 272, so they shrink to that.
 */
const styles = StyleSheet.create({
  body: { width: '100%', paddingHorizontal: 24 },
  icon: { alignItems: 'center', marginBottom: 8 },
  title: {
    alignSelf: 'center',
    width: 279,
    maxWidth: '100%',
    marginBottom: 8,
    fontFamily: font.family.ubuntu.bold,
    color: palette.primaryBrand[900],
    textAlign: 'center',
  },
  description: {
    alignSelf: 'center',
    width: 279,
    maxWidth: '100%',
    fontFamily: font.family.regular,
    fontSize: font.size.body,
    lineHeight: 24,
    color: palette.neutral[950],
    textAlign: 'center',
  },
});

// The least heights: 48 and 100 points. Larger fonts may need more.
const normalLook = StyleSheet.create({
  icon: { marginTop: 30 },
  title: { fontSize: font.size.title4, lineHeight: 24, minHeight: 48 },
  description: { minHeight: 100, marginBottom: 40 },
});

/**
 * No least heights here, so short warnings stay low. The padding counts within the width of 279,
 * which leaves 279 - 2 * 40 = 199 for the title and 279 - 2 * 15 = 249 for the description.
 */
const attentionLook = StyleSheet.create({
  icon: { marginTop: 10 },
  title: { fontSize: font.size.title3, lineHeight: 28, paddingTop: 15, paddingHorizontal: 40 },
  description: { marginBottom: 30, paddingHorizontal: 15 },
});
