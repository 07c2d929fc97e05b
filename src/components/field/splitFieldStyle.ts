import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

const PLACING =
  /^(margin|flex|alignSelf|position|top|right|bottom|left|zIndex|width|minWidth|maxWidth)/;
/** Styles that can be set on a view and again on the views inside it without changing the result. */
const SHARED = /^(backgroundColor|border.*Radius|alignItems|justifyContent|direction|display)$/;

/**
 * Splits the style of a field. Its place, such as margins, is for the field with its message. Its look is
 * for the input. Styles that can be shared go to both and to the row between them.
 */
export function splitFieldStyle(style: StyleProp<TextStyle>) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const pick = (isWanted: (name: string) => boolean) =>
    Object.fromEntries(entries.filter(([name]) => isWanted(name)));
  return {
    place: pick((name) => PLACING.test(name)),
    shared: pick((name) => SHARED.test(name)),
    look: pick((name) => !PLACING.test(name)),
  };
}
