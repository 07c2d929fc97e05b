/*
 * Follows push messages and the tokens that carry them, from the registration at sign-in to the
 * deletion after sign-out. The sandbox logs registrations and deletions, and the tests delay or
 * drop those requests to see whether a phone still ends up with a live token of its own.
 */
import { browserTest, test } from './harness';
import type { SandboxControl } from './SandboxControl';
import { signedIn, signOut } from './signIn';

const flavia = 'flavia.campos@example.com';

const tokens = '/device/messaging-token';

/** The body of the last registration for push messages. */
const lastRegistration = async (sandbox: SandboxControl) =>
  Object((await sandbox.requests('/push/device')).at(-1)?.body);

/**
 * Only a 204 counts, so a deletion that was sent but lost is not taken for a finished one.
 */
const isDeleted = async (sandbox: SandboxControl, token: string) =>
  (await sandbox.requests(`${tokens}/${token}`)).some(({ status }) => status === 204);

test('a message that comes while another app is used reaches the inbox', async ({
  app,
  sandbox,
}) => {
  await signedIn(app, flavia);
  await app.control('Você possui 5 notificações').waitFor();
  // The message is addressed with the card number the app itself registered, so it belongs to the
  // person signed in.
  const { card: cardNumber } = await lastRegistration(sandbox);
  const message = { notification: { title: 'Olá' }, data: { cardNumber } };
  await sandbox.control('push', { when: 'background', message });
  await app.control('Você possui 6 notificações').waitFor();
});

browserTest('the inbox works in a second tab, too', 'phones have no tabs', async ({ app }) => {
  const first = await app.tab.context().newPage();
  await first.goto('/');
  // The first tab must have finished with the database before the second one signs in. A timeout
  // of 0 waits without limit.
  await first.locator('[data-database=idle]').waitFor({ timeout: 0 });
  await signedIn(app, flavia);
  await app.control('Você possui 5 notificações').waitFor();
});

for (const [slow, path] of [
  ['gets its token late', tokens],
  ['loses the last person’s token late', `${tokens}/*`],
] as const) {
  test(`a phone that ${slow} is registered with its own`, async ({ app, sandbox }) => {
    const held = await sandbox.hold({ path, times: 9 });
    await signedIn(app, flavia);
    await held.letGo();
    const hasMessages = async () => {
      const { deviceId } = await lastRegistration(sandbox);
      // A registration may have no token yet, and one with a deleted token would receive nothing,
      // so both are ruled out.
      return Boolean(deviceId) && !(await isDeleted(sandbox, deviceId));
    };
    await app.until(hasMessages, 'a registration with a token that has not been deleted');
  });
}

test('a token that outlives its person’s sign-out is deleted once there is a connection', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  const { deviceId } = await lastRegistration(sandbox);
  // The lost answer leaves the token alive after the sign-out. The app then restarts offline, so
  // the deletion can succeed only after the connection returns.
  await sandbox.control('answer', { path: `${tokens}/*`, drop: true });
  await signOut(app, sandbox);
  await sandbox.control('device', { online: false });
  await app.open();
  await app.control('Entrar').waitFor();
  await sandbox.control('device', { online: true });
  await app.until(() => isDeleted(sandbox, deviceId), 'the deletion of the token');
});
