/*
 * Checks `boxStyle` with a table of properties and the styles they should give, after flattening
 * the list so that later entries override earlier ones. The test title is the case itself, printed
 * as JSON.
 */
import { StyleSheet } from 'react-native';
import { type BoxStyleProps, boxStyle } from './styles';

const cases: [BoxStyleProps, object][] = [
  [
    { p: 2, pt: 1.5, m: 0 },
    { padding: 16, paddingTop: 12, margin: 0 },
  ],
  [{}, { width: '100%', alignItems: 'flex-start', flexShrink: 1, flexGrow: 0 }],
  [{ width: 100 }, { width: '100%' }],
  [{ width: 100, fullWidth: false }, { width: 100 }],
  [{ alignItems: 'stretch' }, { alignItems: undefined }],
  [{ justifyContent: 'space-evenly' }, { justifyContent: undefined }],
  [{ fullscreen: true }, { height: 400, position: 'absolute' }],
  [{ fullscreen: true, height: '100%' }, { height: '100%' }],
  [
    { display: 'flex', flexGrow: 2 },
    { flex: 1, flexGrow: 2 },
  ],
  [
    { borderRadius: 9, border: { radius: 5, width: 1 } },
    { borderRadius: 5, borderTopWidth: 1, borderColor: 'transparent' },
  ],
  [
    { border: { borderTopWidth: 1, color: 'grey' } },
    { borderTopWidth: 1, borderBottomWidth: 0, borderTopColor: '#B6C9D7' },
  ],
];

test.each(cases)('%j', (props, expected) => {
  const style = new Map(Object.entries(StyleSheet.flatten(boxStyle(props))));
  // Looks up just the names that a case expects, so other styles are not compared. An expected
  // undefined therefore demands that the style is absent, as for 'stretch', which no named style
  // covers.
  const found = Object.keys(expected).map((name) => [name, style.get(name)]);
  expect(Object.fromEntries(found)).toEqual(expected);
});
