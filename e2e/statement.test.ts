/*
 * Opens the statement by a push message and goes back through its months, with and without a
 * connection. What a month shows depends on whether it was loaded before, so the number and order
 * of the presses matter.
 */
import type { AppPage } from './AppPage';
import { test } from './harness';
import { openByPush } from './openByPush';
import type { SandboxControl } from './SandboxControl';

/** Opens the old interface's statement by a push message. */
async function openStatement(app: AppPage, sandbox: SandboxControl): Promise<void> {
  await openByPush({ app, sandbox }, 'extract/main');
  await app.sees('Ciclo atual');
}

test('a purchase of an older month can be rated, and the month stays selected', async ({
  app,
  sandbox,
}) => {
  await openStatement(app, sandbox);
  // The purchase of R$ 31,00 lies four months back. Each month settles before the next press.
  for (let month = 0; month < 4; month += 1) {
    await app.press('Mês Anterior');
    await app.settle();
  }
  await app.sees('Ciclo fechado');
  await app.press(/Compra em .* no valor de R\$\s31,00/);
  await app.press('Ruim');
  await app.press('Confirmar nota');
  await app.press('Voltar');
  await app.sees('Ciclo fechado');
  // Waits until the month has loaded again.
  await app.settle();

  await app.press(/Compra em .* no valor de R\$\s31,00/);
  // Matches only a checked button, so the rating must have outlived the reload.
  await app.page.getByRole('radio', { name: 'Ruim', checked: true }).waitFor();
});

test('without a connection, loaded months stay visible and other months show an error', async ({
  app,
  sandbox,
}) => {
  await openStatement(app, sandbox);
  await sandbox.control('device', { online: false });
  await app.press('Mês Anterior');
  // One press back still works offline, so this month was loaded before the connection was lost.
  await app.sees('Ana Moreira');
  await app.press('Mês Anterior');
  await app.press('Mês Anterior');
  await app.sees(/^Houve um problema para acessar a tela de extrato/);
  await sandbox.control('device', { online: true });
  await app.press('Tentar Novamente');
  await app.sees('Ana Moreira');
});
