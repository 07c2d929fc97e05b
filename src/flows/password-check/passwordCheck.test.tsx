/*
 * Runs the password sheet inside a signed-in app against a sandbox that answers the requests.
 * Guarded is the screen that owns the sheet's visibility, open brings the sheet up, and send types
 * a password and presses the button. The tests then look at the texts on the screen, at the calls
 * of the shared confirm mock and at the requests that the sandbox received.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Text } from 'react-native';
import { setItem } from '@/services/storage';
import { renderSignedIn } from '../../../test/renderSignedIn';
import { turns } from '../../../test/turns';
import { BottomSheetPasswordValidation } from '.';

const confirm = jest.fn();

/**
 * Passes no handleValidationError, so a wrong password leaves the sheet open and several attempts
 * fit in one test. Closing sets isVisible to false, which unmounts the sheet altogether.
 */
const Guarded = () => {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  return (
    <>
      <Text onPress={() => setIsVisible(true)}>Abrir</Text>
      {isVisible && (
        <BottomSheetPasswordValidation
          isVisible
          setIsVisible={setIsVisible}
          title="Meus cartões"
          backLockButton
          handleOnPressConfirm={confirm}
          handleOnPressCancel={close}
        />
      )}
    </>
  );
};

const open = async () => {
  const rendered = await renderSignedIn(
    '529.982.247-25',
    { name: 'home-vorna-benefits/main' },
    { screen: Guarded },
  );
  fireEvent.press(screen.getByText('Abrir'));
  return rendered;
};

const send = async (password: string) => {
  fireEvent.changeText(screen.getByLabelText('Senha do aplicativo'), password);
  fireEvent.press(screen.getByRole('button', { name: 'Próximo' }));
  // Lets the promises started by the press move on inside act, before the test looks at the
  // screen.
  await act(async () => undefined);
};

beforeEach(() => confirm.mockClear());

test('shows the number of each wrong attempt, then that the account is blocked', async () => {
  await open();
  expect(screen.getByRole('button', { name: 'Próximo' })).toBeDisabled();
  const wrong = 'Credenciais inválidas, tente novamente - tentativa';
  await send('errada');
  expect(await screen.findByText(`${wrong} 1 de 3`)).toBeTruthy();
  // Typing alone has to remove the message of attempt 1, before anything is sent again.
  fireEvent.changeText(screen.getByLabelText('Senha do aplicativo'), 'outra');
  await waitFor(() => expect(screen.queryByText(`${wrong} 1 de 3`)).toBeNull());
  await send('errada');
  expect(await screen.findByText(`${wrong} 2 de 3`)).toBeTruthy();
  await send('errada');
  expect(await screen.findByText('Sua conta está bloqueada temporariamente.')).toBeTruthy();
  expect(confirm).not.toHaveBeenCalled();
});

test('the right password confirms once', async () => {
  const { sandbox } = await open();
  await send('Senha123');
  await waitFor(() => expect(confirm).toHaveBeenCalledTimes(1));
  expect(await sandbox.requests('SSO_OAUTH_createToken')).toHaveLength(1);
});

test('an answer that comes after the sheet was closed confirms nothing', async () => {
  const { sandbox } = await open();
  // The hold has to be in place before the password is sent, or the answer could arrive while the
  // sheet is still open.
  const held = await sandbox.hold({ operation: 'SSO_OAUTH_createToken' });
  await send('Senha123');
  await held.asked();
  fireEvent.press(screen.getByText('Cancelar'));
  await held.letGo();
  // Gives the late answer time to reach the hook. Without this wait the next line would pass even
  // if confirm were called a moment later.
  await turns();
  expect(confirm).not.toHaveBeenCalled();
});

test('biometrics confirm without a request if they are switched on', async () => {
  const { sandbox } = await renderSignedIn(
    '529.982.247-25',
    { name: 'home-vorna-benefits/main' },
    { screen: Guarded },
  );
  // Set before the press, because the sheet asks for biometrics as soon as it opens. That is why
  // this test doesn't use open, which presses at once.
  await setItem('biometryActive', 'true');
  fireEvent.press(screen.getByText('Abrir'));
  await waitFor(() => expect(confirm).toHaveBeenCalledTimes(1));
  expect(await sandbox.requests('SSO_OAUTH_createToken')).toHaveLength(0);
});

test('the locked back key leaves the sheet open, and a tap beside the sheet closes it', async () => {
  // Stands in for Android's listener list. A Set keeps the order of insertion, which the reversed
  // call below relies on.
  const handlers = new Set<Parameters<typeof BackHandler.addEventListener>[1]>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.add(handler);
    return { remove: () => handlers.delete(handler) };
  });
  await open();
  await screen.findByText('Digite a senha do aplicativo');
  // The lock adds its listener in a timer, so it isn't registered yet when the sheet first
  // appears.
  await turns();
  const event = { type: 'hardwareBackPress', timeStamp: 0 };
  // Calls the newest listener first and stops at the first that returns true, as the platform
  // does. The lock's listener returns true, so the sheet's own one isn't reached.
  act(() => void [...handlers].reverse().some((handle) => handle(event)));
  expect(screen.getByText('Digite a senha do aplicativo')).toBeTruthy();

  fireEvent.press(screen.getByLabelText('Tocar fora para sair'));
  await waitFor(() => expect(screen.queryByText('Digite a senha do aplicativo')).toBeNull());
  jest.restoreAllMocks();
});
