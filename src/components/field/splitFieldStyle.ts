import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

const PLACING =
  /^(margin|flex|alignSelf|position|top|right|bottom|left|zIndex|width|minWidth|maxWidth)/;
/** What does not add up when a view and the views in it have it alike. */
const SHARED = /^(backgroundColor|border.*Radius|alignItems|justifyContent|direction|display)$/;

/**
 * A caller's style names the place and the look of a field together: its place belongs to the field
 * with its message, its look to the input, and what they can share to both and to the row between.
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
