import assert from 'node:assert/strict';
import { test } from './harness';

const shared = /\/__common-\w+\.js$/;

test('the first screen does without what lazy screens share, which they wait for', async ({
  app,
}) => {
  let arrive = () => {};
  const arrived = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await app.page.route(shared, async (route) => {
    await arrived;
    await route.continue();
  });
  await app.open();
  await app.press('Entrar');
  await app.control('Entrar').waitFor({ state: 'detached' });
  arrive();
  await app.sees('Acessar conta');
});

test('a screen whose code could not be fetched is asked for again', async ({ app }) => {
  let refused = 0;
  await app.page.route(shared, (route) => {
    refused += 1;
    return route.abort();
  });
  await app.open();
  await app.press('Entrar');
  await app.sees(/erro de conexão/);
  await app.page.unroute(shared);
  await app.press('Tentar novamente');
  await app.sees('Acessar conta');
  assert.ok(refused > 0);
});
