/*
 * Follows the best prices nearby from the home to a map app, and goes through the reasons why none
 * can be shown. The tests set the simulated phone's permission, position and map apps, and press
 * what a person would. Then they read the log for the addresses opened, the choices offered and
 * the alerts shown.
 */
import assert from 'node:assert/strict';
import { test } from './harness';
import { signedIn } from './signIn';

const nearest = /^Drogaria Sao Paulo. Avenida Paulista, 1499/;
const allow = /^Clique para ativar a geolocalização/;

test('the home shows the best prices nearby, and another page shows all of them', async ({
  app,
  sandbox,
}) => {
  await signedIn(app);
  await app.press(allow);
  await app.sees('*Refere-se ao preço de balcão das redes parceiras.');
  await app.press('Ver mais');
  await app.sees(/^Encontre os melhores preços/);
  await app.press(nearest);
  await app.press('Waze');
  const [opened] = await sandbox.log('opened');
  assert.equal(opened?.url, 'waze://?ll=-23.56191,-46.65529&navigate=yes');
  await app.press('Voltar');
  await app.sees('Redes com melhor preço*');
});

test("directions open in one of the phone's map apps", async ({ app, sandbox }) => {
  await signedIn(app);
  await app.press(allow);
  for (const [schemes, offered] of app.place === 'ios' ? onIphones : onAndroid) {
    await sandbox.control('device', { schemes });
    await app.press(nearest);
    assert.deepEqual((await sandbox.log('choice')).at(-1)?.options, offered);
    // Takes the last app offered, so the final round ends with Apple Maps on iPhones and with
    // "Outro app de mapas" elsewhere. The checks below rest on that.
    await app.press(offered.at(-1) ?? '');
  }
  const [address, alerts] = app.place === 'ios' ? ['http://maps.apple.com/?ll=', 0] : ['geo:', 1];
  const opened = (await sandbox.log('opened')).at(-1)?.url;
  // Apple's address already has a `?` before `ll=`, so the name follows after `&`. The geo address
  // has its first parameter here, after `?`.
  assert.match(String(opened), /-23.56191,-46.65529(&|\?)q=Drogaria%20Sao%20Paulo$/);
  assert.ok(String(opened).startsWith(address));
  const isTold = async () => (await sandbox.log('alert')).length === alerts;
  await app.until(isTold, `${alerts} alerts`);
});

type Choice = [schemes: string[], offered: string[]];

/**
 * The order of the offered names counts, because deepEqual compares it. The test above can use
 * these lists because its callback runs only after the whole file has loaded.
 */
const onAndroid: Choice[] = [
  [
    ['geo', 'waze'],
    ['Waze', 'Google Maps'],
  ],
  [['geo'], ['Google Maps']],
  // No other app on the phone can open the map's address.
  [[], ['Outro app de mapas']],
];

const onIphones: Choice[] = [
  [
    ['comgooglemaps', 'waze'],
    ['Google Maps', 'Waze', 'Apple Maps'],
  ],
  [[], ['Apple Maps']],
];

test('the home says why it cannot show the best prices', async ({ app, sandbox }) => {
  await sandbox.control('device', { permissions: 'deny' });
  await signedIn(app);
  await app.press('Ver mais');
  await app.sees('Deseja ativar a localização?');
  await app.press('Cancelar');
  await sandbox.control('device', { permissions: 'grant', position: null });
  await app.press(allow);
  await app.sees('Algo deu errado');

  await sandbox.control('device', { position: { latitude: -3.1, longitude: -60 } });
  await sandbox.control('answer', { operation: 'Establishment_establishments', status: 500 });
  await app.press(/^Algo deu errado/);
  // Called only for its wait: it returns once the failed answer has come. The same error text
  // stood there before the press, so seeing it would prove nothing.
  await sandbox.requests('Establishment_establishments');
  await app.press(/^Algo deu errado/);
  await app.sees('Nenhuma rede disponível nesta região');
  await app.press('Ver mais');
  await app.sees('No momento, não há redes próximas à sua localização.');
});
