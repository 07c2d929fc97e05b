import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

const PLACING =
  /^(margin|flex|alignSelf|position|top|right|bottom|left|zIndex|width|minWidth|maxWidth)/;

/**
 * A caller's style names the place and the look of a field together: its place belongs to the field
 * with its message, its look to the input alone.
 */
export function splitFieldStyle(style: StyleProp<TextStyle>) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    place: Object.fromEntries(entries.filter(([name]) => PLACING.test(name))),
    look: Object.fromEntries(entries.filter(([name]) => !PLACING.test(name))),
  };
}
