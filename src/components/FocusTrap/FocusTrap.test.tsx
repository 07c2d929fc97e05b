/*
 * Checks that a `FocusTrap` holds back new content while it is leaving.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FocusTrap } from '.';

const layer = (isLeaving: boolean, text: string) => (
  <FocusTrap isLeaving={isLeaving}>
    <Text>{text}</Text>
  </FocusTrap>
);

test('what a layer says stays as it was while the layer moves away', () => {
  const view = render(layer(false, 'Tornar admin'));
  view.rerender(layer(true, 'Remover Admin'));
  screen.getByText('Tornar admin');
  // Once the layer is no longer leaving, the text held back before has to appear.
  view.rerender(layer(false, 'Remover Admin'));
  screen.getByText('Remover Admin');
});
