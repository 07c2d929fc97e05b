/*
 * Renders the dialog with and without a named background and checks the colour behind its content.
 * The search starts at the text and climbs through the parents to the nearest one with a
 * background colour.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { ThemeProvider, theme } from '@/theme';
import { TheModal } from './TheModal';

/** The background colour behind an element. */
function groundOf(element: ReturnType<typeof screen.getByText> | null): unknown {
  // Ends the climb above the root; the undefined result then fails the comparison.
  if (!element) return undefined;
  return StyleSheet.flatten(element.props.style)?.backgroundColor ?? groundOf(element.parent);
}

test.each([
  ['secondary', theme.palette.secondary.main],
  [undefined, theme.palette.background.paper],
])('the content lies on the ground that its owner names: %s', (bgcolor, colour) => {
  render(
    <ThemeProvider>
      <TheModal bgcolor={bgcolor}>
        <Text>Conteúdo</Text>
      </TheModal>
    </ThemeProvider>,
  );
  expect(groundOf(screen.getByText('Conteúdo'))).toBe(colour);
});
