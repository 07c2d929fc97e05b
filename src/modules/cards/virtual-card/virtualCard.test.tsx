/*
 * Drives the virtual card screen through the rendered app, with a sandbox that can hold back an
 * operation or make one of its fields fail. The first test leaves and reopens the screen during a
 * status change; the second retries after a broken token answer.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderSignedIn } from '../../../../test/renderSignedIn';

test('who comes back while the card is being blocked waits for its new status', async () => {
  const operation = 'VornaWallet_updateCardStatus';
  const { sandbox } = await renderSignedIn('529.982.247-25', {
    name: 'home',
    params: { screen: 'profile/main' },
  });
  // Must come before the press on "Bloquear", so that the change is still running when the screen
  // is opened again.
  const { letGo } = await sandbox.hold({ operation });
  const open = async () => fireEvent.press(await screen.findByText('Cartão virtual'));
  await open();
  fireEvent.press(await screen.findByRole('button', { name: 'Bloquear' }));
  expect(await sandbox.requests(operation)).toHaveLength(1);
  fireEvent.press(screen.getByHintText(/^Irá voltar/));
  await open();
  // While the change is held, the second visit may show neither the old status nor a button.
  expect(await screen.findByText('Criando cartão virtual...')).toBeTruthy();
  await letGo();
  expect(await screen.findByRole('button', { name: 'Desbloquear' })).toBeTruthy();
});

test.each(['status', 'cardId'])(
  'a card whose %s has failed can only be loaded again',
  async (field) => {
    const operation = 'VornaWallet_createCardToken';
    const { sandbox } = await renderSignedIn(
      '529.982.247-25',
      { name: 'cards', params: { screen: 'cards/virtual-card' } },
      {
        before: (services) =>
          services.control('answer', { operation, failing: [`${operation}.${field}`] }),
      },
    );
    fireEvent.press(await screen.findByText('Tentar Novamente'));
    expect(await screen.findByRole('button', { name: 'Bloquear' })).toBeTruthy();
    // One request from opening the screen and one from the retry.
    expect(await sandbox.requests(operation)).toHaveLength(2);
  },
);
