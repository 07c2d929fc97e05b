/*
 * Turns the short properties of a box into a list of React Native styles. Names such as
 * `alignItems` select entries of a fixed sheet, while spacing, size and colour are computed into
 * one more style, followed by border, transform and absolute position. React Native merges such a
 * list from first to last, so the position of an entry decides which value wins. Undefined has to
 * be kept out of the computed style, because it would take part in that merge too.
 */
import { type DimensionValue, StyleSheet, type ViewStyle } from 'react-native';
import { type ColorRole, theme } from '@/theme';

/** The border of a box. A value of 0 is ignored. */
interface BoxBorder {
  radius?: number;
  width?: number;
  /**
   * Names a role in the theme's palette, unlike the colours of single sides below, which are used
   * as they are.
   */
  color?: ColorRole;
  borderTopWidth?: number;
  borderRightWidth?: number;
  borderBottomWidth?: number;
  borderLeftWidth?: number;
  borderTopLeftRadius?: number;
  borderTopRightRadius?: number;
  borderBottomRightRadius?: number;
  borderBottomLeftRadius?: number;
  borderTopColor?: string;
  borderRightColor?: string;
  borderBottomColor?: string;
  borderLeftColor?: string;
}

/** Allows other texts as well. They add no style, so that the default of React Native applies. */
type Named<Known extends string> = Known | (string & {});

/** Margins (`m…`) and paddings (`p…`) count in units of 8 points. */
export interface BoxStyleProps {
  m?: number;
  mt?: number;
  mr?: number;
  mb?: number;
  ml?: number;
  mx?: number;
  my?: number;
  p?: number;
  pt?: number;
  pr?: number;
  pb?: number;
  pl?: number;
  px?: number;
  py?: number;
  /**
   * 'view' may shrink but doesn't grow, and 'flex' takes the free room. 'none' adds neither style;
   * `Box` returns null before it asks for styles.
   */
  display?: 'view' | 'flex' | 'none';
  alignItems?: Named<'flex-start' | 'flex-end' | 'center'>;
  justifyContent?: Named<'flex-start' | 'flex-end' | 'center' | 'space-around' | 'space-between'>;
  direction?: Named<'row' | 'column'>;
  flexGrow?: number;
  flexShrink?: number;
  bgcolor?: string;
  fullWidth?: boolean;
  /**
   * Counts only with `fullWidth` set to false and without `fullscreen`. Since `fullWidth` is true
   * by default, `width: 100` alone still gives '100%'.
   */
  width?: DimensionValue;
  /**
   * Replaces the height of 400 that `fullscreen` sets, because it is applied later.
   */
  height?: DimensionValue;
  boxShadow?: 0 | 1 | 2 | 3;
  border?: BoxBorder;
  borderRadius?: number;
  wrap?: boolean;
  fullscreen?: boolean;
  absolutePosition?: {
    top?: DimensionValue;
    right?: DimensionValue;
    bottom?: DimensionValue;
    left?: DimensionValue;
  };
  transform?: ViewStyle['transform'];
}

/**
 * Android draws the shadow from `elevation`, iOS from the offset, opacity and radius, so each
 * level needs both kinds of value.
 */
const shadow = (shadowOpacity: number, shadowRadius: number, elevation: number): ViewStyle => ({
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity,
  shadowRadius,
  elevation,
});

/** The styles that the properties of a box choose by name. */
const localStyle = StyleSheet.create({
  Box: { width: 'auto', zIndex: 0 },
  fullWidth: { width: '100%' },
  view: { flexShrink: 1, flexGrow: 0 },
  flex: { flex: 1 },
  'align-flex-start': { alignItems: 'flex-start' },
  'align-flex-end': { alignItems: 'flex-end' },
  'align-center': { alignItems: 'center' },
  'justify-flex-start': { justifyContent: 'flex-start' },
  'justify-flex-end': { justifyContent: 'flex-end' },
  'justify-center': { justifyContent: 'center' },
  'justify-space-around': { justifyContent: 'space-around' },
  'justify-space-between': { justifyContent: 'space-between' },
  'direction-row': { flexDirection: 'row' },
  'direction-column': { flexDirection: 'column' },
  'box-shadow-0': {},
  'box-shadow-1': shadow(0.18, 1, 1),
  'box-shadow-2': shadow(0.2, 1.41, 2),
  'box-shadow-3': shadow(0.22, 2.22, 3),
  fullscreen: { flex: 1, position: 'absolute', top: 0, left: 0, bottom: 0, height: 400 },
});

/** The styles for the given properties; later styles override earlier ones. */
export function boxStyle({
  display = 'view',
  alignItems = 'flex-start',
  direction = 'column',
  boxShadow = 0,
  fullWidth = true,
  ...box
}: BoxStyleProps): ViewStyle[] {
  // Keep this order. The computed style follows the sheet's entries so that explicit values win:
  // 'flex' with `flexGrow: 2` gives `flex: 1` and then a grow of 2. The border comes after it, so
  // a `borderRadius` of 9 with a border radius of 5 ends as 5, and a border without a radius sets
  // 0.
  const styles: (ViewStyle | false | undefined)[] = [
    localStyle.Box,
    named(`align-${alignItems}`),
    named(`justify-${box.justifyContent}`),
    named(`direction-${direction}`),
    named(`box-shadow-${boxShadow}`),
    fullWidth && localStyle.fullWidth,
    display === 'view' && localStyle.view,
    display === 'flex' && localStyle.flex,
    box.fullscreen && localStyle.fullscreen,
    given({
      flexGrow: box.flexGrow,
      flexShrink: box.flexShrink,
      height: box.height,
      margin: units(box.m),
      marginTop: units(box.mt),
      marginRight: units(box.mr),
      marginBottom: units(box.mb),
      marginLeft: units(box.ml),
      marginHorizontal: units(box.mx),
      marginVertical: units(box.my),
      padding: units(box.p),
      paddingTop: units(box.pt),
      paddingRight: units(box.pr),
      paddingBottom: units(box.pb),
      paddingLeft: units(box.pl),
      paddingHorizontal: units(box.px),
      paddingVertical: units(box.py),
      backgroundColor: box.bgcolor,
      borderRadius: box.borderRadius ?? 0,
      width: fullWidth || box.fullscreen ? undefined : box.width,
      flexWrap: box.wrap ? 'wrap' : undefined,
    }),
    box.border && borderStyle(box.border),
    box.transform ? { transform: box.transform } : undefined,
    box.absolutePosition && { position: 'absolute', ...box.absolutePosition },
  ];
  // Conditions that don't hold have left false or undefined in the list, and the result type
  // allows neither.
  return styles.filter((style): style is ViewStyle => Boolean(style));
}

/**
 * The wider type lets `named` look up any text. A name without an entry, such as 'align-stretch',
 * or 'justify-undefined' when the property is missing, gives undefined and is filtered out.
 */
const sheet: Record<string, ViewStyle | undefined> = localStyle;
const named = (name: string) => sheet[name];

/**
 * Undefined passes through so that `given` can drop it, while 0 stays a real value. With a unit of
 * 8, 1.5 becomes 12.
 */
const units = (value: number | undefined) =>
  value === undefined ? undefined : value * theme.space.default;

/** Removes undefined values, which would override those of earlier styles. */
function given(style: ViewStyle): ViewStyle {
  // Deletes from the object it receives, so callers must pass a fresh one, as `boxStyle` does.
  for (const name of Object.keys(style) as (keyof ViewStyle)[]) {
    if (style[name] === undefined) delete style[name];
  }
  return style;
}

/**
 * Each side and corner takes its own value or else the shared one. Because `||` skips 0, `{ width:
 * 1, borderTopWidth: 0 }` still has a top border of 1.
 */
function borderStyle(border: BoxBorder): ViewStyle {
  const radius = border.radius || 0;
  const width = border.width || 0;
  // Without a role the border is invisible but still takes up its width.
  const color = border.color ? theme.palette[border.color].main : 'transparent';
  return {
    borderRadius: radius,
    borderTopLeftRadius: border.borderTopLeftRadius || radius,
    borderTopRightRadius: border.borderTopRightRadius || radius,
    borderBottomRightRadius: border.borderBottomRightRadius || radius,
    borderBottomLeftRadius: border.borderBottomLeftRadius || radius,
    borderWidth: width,
    borderTopWidth: border.borderTopWidth || width,
    borderRightWidth: border.borderRightWidth || width,
    borderBottomWidth: border.borderBottomWidth || width,
    borderLeftWidth: border.borderLeftWidth || width,
    borderColor: color,
    borderTopColor: border.borderTopColor || color,
    borderRightColor: border.borderRightColor || color,
    borderBottomColor: border.borderBottomColor || color,
    borderLeftColor: border.borderLeftColor || color,
  };
}
