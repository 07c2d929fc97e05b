import { memo, type Ref } from 'react';
import { Platform, Text, type TextProps } from 'react-native';
import { theme } from '@/theme';
import { getStyles } from './styles';

const sheets = { full: getStyles(theme, true), natural: getStyles(theme, false) };

type Sheet = typeof sheets.full;
export type TextVariant = keyof Sheet['variants'];
type TextWeight = keyof Sheet['weights'];
export type TextColor = keyof Sheet['colors'];
type TextAlign = keyof Sheet['aligns'];

export interface TheTextProps extends Omit<TextProps, 'accessible'> {
  variant?: TextVariant;
  /** Ignored for headings, which are always medium. */
  weight?: TextWeight;
  color?: TextColor;
  align?: TextAlign;
  /** Headings are as wide as their parent unless this is false. */
  fullWidth?: boolean;
  paragraph?: boolean;
  gutterBottom?: boolean;
  underline?: boolean;
  overflowEllipsis?: boolean;
  /** The reference of the text, with which the screen reader's focus can be moved there. */
  focusRef?: Ref<Text>;
}

/** The text of the old interface, with size, weight and colour by name. */
export const TheText = memo(function TheText({
  variant = 'body1',
  weight = 'regular',
  color,
  align,
  fullWidth = true,
  paragraph,
  gutterBottom,
  underline = false,
  overflowEllipsis = false,
  style,
  testID = 'ui-text-component',
  focusRef,
  ...text
}: TheTextProps) {
  const sheet = fullWidth ? sheets.full : sheets.natural;
  const isHeading = /^h[1-6]$/.test(variant);
  const ownColor = isHeading ? undefined : sheet.defaultColor;
  const textColor = color ? (sheet.colors[color] ?? sheet.defaultColor) : ownColor;
  return (
    <Text
      ellipsizeMode={overflowEllipsis ? 'tail' : undefined}
      {...text}
      // Otherwise Android's screen reader stops at a button and again at the text in it.
      accessible={Platform.OS === 'android' ? undefined : true}
      ref={focusRef}
      testID={testID}
      style={[
        sheet.root,
        sheet.variants[variant],
        sheet.weights[isHeading ? 'medium' : weight],
        textColor && { color: textColor },
        underline && sheet.underline,
        align && sheet.aligns[align],
        paragraph && sheet.paragraph,
        gutterBottom && sheet.gutterBottom,
        style,
      ]}
    />
  );
});
