/*
 * Checks that the gallery's status page reports one failing service without blaming the others,
 * and recovers when asked again.
 */
import { browserTest } from './harness';

browserTest(
  'shows which service cannot be reached, and checks again',
  'phones have no gallery',
  async ({ app, sandbox }) => {
    const server = (label: string) => app.page.getByLabel(label, { exact: true }).waitFor();
    // Set before the page opens, because the first check runs on opening. It fails once, so the
    // second check succeeds.
    await sandbox.control('answer', { path: '/business/graphql', status: 500 });
    await app.open('/gallery#Screens');
    await server('Gateway de Beneficiários. error');
    for (const name of ['Internet', 'Single Sign On', 'OAuth2 Server', 'Storage']) {
      await server(`${name}. ok`);
    }
    await app.press('Verificar novamente');
    await server('Gateway de Beneficiários. ok');
    await app.control('Verificar novamente').waitFor({ state: 'hidden' });
  },
);
