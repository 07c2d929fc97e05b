/*
 * Draws a square box in one of a fixed set of sizes that holds either a picture or a line of
 * initials. The size name is turned into one edge length, and the picture, the font size and the
 * line height all derive from it. Colours come from a role of the theme unless the caller passes
 * custom ones.
 */
import { memo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { type ColorRole, theme } from '@/theme';

const { palette, typography, v2 } = theme;

const EDGES = {
  small: 10,
  'small-medium': 40,
  'xxs-medium': 48,
  medium: 60,
  regular: 72,
  xregular: 82,
  large: 128,
} as const;

interface AvatarProps {
  size?: keyof typeof EDGES;
  /**
   * Takes precedence over label.
   */
  src?: ImageSourcePropType;
  color?: ColorRole;
  /** A person's initials, shown when there is no picture. */
  label?: string;
  /** Corner radius of the box. */
  bRadius?: number;
  /**
   * Also switches the initials to the bold font.
   */
  customTextColor?: string;
  customBackgroundColor?: string;
}

/** A person's picture or initials in a coloured box. */
export const Avatar = memo(function Avatar({
  size = 'regular',
  src,
  color = 'default',
  label,
  bRadius = 5,
  customTextColor,
  customBackgroundColor,
}: AvatarProps) {
  // For 'regular' the edge is 72: the initials have a font size of 36 in a line of 72, which
  // centres them in the height of the box, and the picture gets a radius of 36, a full circle
  // whatever bRadius the box has.
  const edge = EDGES[size];

  return (
    <View
      accessible={false}
      style={[
        styles.box,
        {
          width: edge,
          height: edge,
          borderRadius: bRadius,
          backgroundColor: customBackgroundColor ?? palette[color].main,
        },
      ]}
    >
      {src ? (
        <Image
          testID="componentUIAvatarImage"
          source={src}
          style={{ width: edge, height: edge, borderRadius: edge / 2 }}
        />
      ) : (
        <Text
          testID="componentUIAvatarText"
          numberOfLines={1}
          allowFontScaling={false}
          accessibilityElementsHidden
          importantForAccessibility="no"
          aria-hidden
          style={[
            styles.initials,
            {
              fontFamily: customTextColor ? v2.font.family.bold : typography.fontFamilyRegular,
              fontWeight: customTextColor ? '700' : 'normal',
              fontSize: edge / 2,
              lineHeight: edge,
              color: customTextColor ?? (color === 'secondary' ? palette.text.secondary : '#FFF'),
            },
          ]}
        >
          {label}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  initials: { textAlign: 'center', textAlignVertical: 'center' },
});
