/*
 * Mounts the whole `App` on fake time and checks what a start does: queued messages survive,
 * failed or silent loading is handled, screens are logged and an old copy is stopped. Each test
 * prepares storage, configuration or spies before `render`, because the start reads them at once,
 * and then moves the clock with `pass`. Spies and real timers are restored after each test, so no
 * test inherits them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { analytics } from '@/platform/analytics';
import { linking } from '@/platform/linking';
import { pushMessaging } from '@/platform/push-messaging';
import { activateConfig, remoteConfig } from '@/platform/remote-config';
import { listNotifications } from '@/services/notifications';
import { setItem } from '@/services/storage';
import { App } from './App';
import { enqueueBackgroundNotification } from './backgroundQueue';

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  activateConfig({});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Moves the clock and lets promises settle between timers, inside `act` so that React applies the
 * resulting state before the next check.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('messages that came while the app was closed outlive the clear of a cold start', async () => {
  await enqueueBackgroundNotification({
    messageId: 'from-the-background',
    notification: { title: 'Oi', body: 'Texto' },
    data: { ttl: '99999999999' },
  });
  // A leftover token makes this look like a start after an earlier session. The message was queued
  // before it, so a clear that took the queue too would fail the last check.
  await setItem('token', 'left over');
  render(<App />);
  await pass(500);
  expect(await listNotifications()).toMatchObject([{ uuid: 'from-the-background' }]);
});

test('the configuration is loaded again three times, then after a minute', async () => {
  const load = jest.spyOn(pushMessaging, 'requestPermission').mockRejectedValue(new Error('no'));
  render(<App />);
  await pass(100);
  screen.getByText(
    'Erro ao iniciar as configurações do aplicativo. Verifique sua conexão com a internet e tente novamente.',
  );
  const retry = async () => {
    // Uses `queryByText` because the button may be absent while the user has to wait; such a round
    // just lets time pass.
    const button = screen.queryByText('Tentar Novamente');
    if (button) fireEvent.press(button);
    await pass(100);
  };

  // The first load makes one call, and three retries raise it to 2, 3 and 4. The last two rounds
  // must add none.
  for (const loads of [2, 3, 4, 4, 4]) {
    await retry();
    expect(load).toHaveBeenCalledTimes(loads);
  }
  await pass(60_000);
  await retry();
  expect(load).toHaveBeenCalledTimes(5);
});

test('a configuration that never answers does not keep the app closed', async () => {
  jest.spyOn(remoteConfig, 'fetchAndActivate').mockReturnValue(new Promise(() => undefined));
  render(<App />);
  // The load limit is 30,000 ms: at 29,000 the login button must be missing, at 31,000 it must be
  // there.
  await pass(29_000);
  expect(screen.queryByText('Entrar')).toBeNull();
  await pass(2_000);
  screen.getByText('Entrar');
});

test('reports the screens that follow the first', async () => {
  const logScreenView = jest.spyOn(analytics, 'logScreenView');
  render(<App />);
  await pass(500);
  fireEvent.press(screen.getByText('Entrar'));
  await pass(500);
  // Keeps only names of the form stack/screen. The first screen is not among them, since
  // `RootStack` logs nothing until a second name follows.
  const routes = logScreenView.mock.calls
    .map(([name]) => name)
    .filter((name) => name.includes('/'));
  expect(routes).toEqual(['onboarding/login']);
});

test('a copy of the app that is too old gives way to the update', async () => {
  activateConfig({ min_app_version: '99.0.0', ios_app_store: 'https://store.example/app' });
  const open = jest.spyOn(linking, 'open').mockResolvedValue(true);
  render(<App />);
  // The prompt is still missing at 900 ms and has to be there by 2,900 ms in total.
  await pass(900);
  expect(screen.queryByText('Nova versão disponivel')).toBeNull();
  await pass(2000);
  screen.getByText('Nova versão disponivel');
  fireEvent.press(screen.getByText('Atualizar'));
  expect(open).toHaveBeenCalledWith('https://store.example/app');
});
