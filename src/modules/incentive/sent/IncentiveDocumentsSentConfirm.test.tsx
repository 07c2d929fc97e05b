/*
 * Opens the confirmation for a signed-in person, closes it and expects the home.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderSignedIn } from '../../../../test/renderSignedIn';

test('nothing of a sent request stays open, even if people came from the old home', async () => {
  await renderSignedIn('529.982.247-25', {
    name: 'incentive',
    params: { screen: 'incentive/documentsSentConfirm' },
  });
  fireEvent.press(await screen.findByText('Fechar'));
  await screen.findByText('Bem-vindo a Tavelmira');
  // Hidden elements are included, because a screen left mounted below the home would otherwise go
  // unnoticed.
  const left = screen.queryAllByText('Documentos enviados', { includeHiddenElements: true });
  expect(left.length).toBe(0);
});
