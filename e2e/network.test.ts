/*
 * Exercises the map of pharmacies: where and when it searches, how filters, names and favourites
 * change it, and what the user sees when a request fails. Most tests enter through openMap and
 * then read the filters of the logged searches, because an unwanted extra search would not show on
 * the screen. Pins and list entries serve as the sign that results have arrived, so they are
 * awaited before the log is read. Some tests open the old interface by a push message instead.
 */
import assert from 'node:assert/strict';
import type { AppPage, Name } from './AppPage';
import { goBack } from './goBack';
import { test } from './harness';
import { openByPush } from './openByPush';
import type { SandboxControl } from './SandboxControl';
import { signedIn } from './signIn';

const search = 'Establishment_establishments';
const atUser = { latitude: '-23.5614', longitude: '-46.6559' };

/**
 * The default text belongs to a map that has loaded. A test whose first search fails passes the
 * error text instead, or this helper would wait in vain.
 */
async function openMap(app: AppPage, shown: Name = 'Carregar nessa área'): Promise<void> {
  await signedIn(app);
  await app.press('Ver benefícios.');
  await app.press('Buscar redes');
  await app.sees(shown);
}

/**
 * Returns the filters in the order of the requests, so the first entry is the search made at the
 * opening. Object() turns missing variables into an empty object, which gives undefined instead of
 * an exception.
 */
const searches = async (sandbox: SandboxControl) =>
  (await sandbox.requests(search)).map(({ variables }) => Object(variables).filter);

test('the map first searches near the user, and later only when the user asks for it', async ({
  app,
  sandbox,
}) => {
  await openMap(app);
  await app.page.getByLabel('Drogal', { exact: true }).first().waitFor();
  // The card number is taken out because only its form is checked, sixteen digits. The remaining
  // filter is compared exactly.
  const { cardNumber, ...first } = (await searches(sandbox))[0];
  assert.deepEqual(first, { ...atUser, distanceInKm: '2', name: null, device: 'APP' });
  assert.match(cardNumber, /^\d{16}$/);

  await app.press('abrir opções de filtro');
  await app.press('Manipulação');
  await app.press('Ver resultados');
  // 'Drogal' must vanish before the next step, or the wait after clearing the filter could be met
  // by the old results.
  await app.page.getByLabel('Drogal', { exact: true }).first().waitFor({ state: 'detached' });
  await app.page.getByLabel('Manipule Formulas', { exact: true }).waitFor();
  await app.press('abrir opções de filtro');
  await app.press('Limpar');
  await app.page.getByLabel('Drogal', { exact: true }).first().waitFor();

  const all = await searches(sandbox);
  // Opening searches within 2 km, the chemist filter widens this to 15 km, and clearing it returns
  // to 2 km. An isChemist that is absent reads as undefined.
  assert.deepEqual(
    all.map(({ distanceInKm, isChemist }) => [distanceInKm, isChemist]),
    [
      ['2', undefined],
      ['15', true],
      ['2', undefined],
    ],
  );
});

test('without the permission for the location the map searches at its start position', async ({
  app,
  sandbox,
}) => {
  await sandbox.control('device', { permissions: 'deny' });
  await openMap(app);
  await app.sees('Não tenho acesso à sua localização');
  await app.press('Ir para Ajustes');
  // The last opened address is read, as the button hands over to the phone's settings and not to a
  // screen of the app.
  assert.equal((await sandbox.log('opened')).at(-1)?.url, 'app-settings:');
  await app.page.getByLabel('Botica Joao Mendes', { exact: true }).waitFor();
  const [{ latitude, longitude }, ...others] = await searches(sandbox);
  // The coordinates are joined into one text so that a single pattern checks both.
  assert.match(`${latitude} ${longitude}`, /^-23.550\d+ -46.633\d+$/);
  assert.equal(others.length, 0);

  // The user allows the location in the phone's settings and returns to the app.
  const stored = { 'secure:permissions': 'location' };
  await sandbox.control('device', { permissions: 'grant', stored });
  await app.leaveAndReturn();
  await app.page.getByLabel('Drogal', { exact: true }).first().waitFor();
  // The second return happens with the location already known. Together with five seconds on the
  // clock it gives an unwanted search the chance to show up below.
  await app.leaveAndReturn();
  await app.page.clock.runFor(5000);
  const [, { latitude: found }, ...more] = await searches(sandbox);
  assert.equal(found, atUser.latitude);
  assert.equal(more.length, 0);
});

test('a failed search shows an error and can be repeated', async ({ app, sandbox }) => {
  await sandbox.control('answer', { operation: search, status: 500 });
  await openMap(app, /^Não foi possível localizar suas redes credenciadas no momento/);
  await app.press('Tentar novamente');
  await app.page.getByLabel('Drogal', { exact: true }).first().waitFor();

  // Starts afresh so that the old interface meets its own failure. The failing answer must be set
  // again, because the retry above succeeded.
  await app.forget();
  await sandbox.control('answer', { operation: search, status: 500 });
  await openByPush({ app, sandbox }, 'authorized-network/map');
  await app.press('TENTAR NOVAMENTE');
  await app.page.getByLabel('Drogal', { exact: true }).first().waitFor();
});

test('a name is searched near the place that the map shows', async ({ app, sandbox }) => {
  await openMap(app);
  await app.page.getByLabel('Drogal', { exact: true }).first().waitFor();
  await app.fill('Buscar', 'panvel');
  await app.page.keyboard.press('Enter');
  await app.sees('Alameda Jau, 1177, Jardim Paulista');
  // Lets timers that typing may have started run out. The log must still hold just two searches,
  // the opening one and the one for the name.
  await app.page.clock.runFor(10_000);
  const [, byName, ...others] = await searches(sandbox);
  assert.equal(byName.name, 'panvel');
  assert.equal(byName.distanceInKm, '1');
  assert.equal(others.length, 0);

  await app.press('abrir opções de filtro');
  await app.press('Aberto 24h');
  await app.press('Ver resultados');
  // The filter applies on top of the name, and no result for 'panvel' is open all day.
  await app.sees(/^Nenhum resultado encontrado/);
  await sandbox.control('device', { online: false });
  await app.fill('Buscar', 'drogal');
  await app.page.keyboard.press('Enter');
  await app.sees('Não foi possível concluir a busca.');
  await sandbox.control('device', { online: true });
  // A different name is used after the connection returns, so the address that appears must come
  // from a new search.
  await app.fill('Buscar', 'drogaria');
  await app.page.keyboard.press('Enter');
  await app.sees('Avenida Paulista, 1499, Bela Vista');
});

test('a favourite is marked on the map, in the list and among the favourites', async ({
  app,
  sandbox,
}) => {
  await openMap(app);
  await app.pressPin('Pague Menos');
  await app.press('Favoritar');
  await app.press('Remover favorito');
  // The label changes with the state, so each of these presses can succeed only after the one
  // before has taken effect. The pharmacy ends up as a favourite.
  await app.press('Favoritar');
  await app.press('fechar detalhes do estabelecimento');
  await app.press('Redes favoritas');
  await app.press(/^PAGUE MENOS. Endereço RUA PEIXOTO GOMIDE/);
  await app.press('Remover favorito');
  await app.seesNo('Pague Menos');
  await goBack({ app, sandbox });
  await app.pressPin('Pague Menos');
  // The pin offers 'Favoritar' again, which shows that the removal in the list has reached the
  // map.
  await app.press('Favoritar');
  await goBack({ app, sandbox }, 'fechar detalhes do estabelecimento');
  await app.sees('Carregar nessa área');
});

test('a typed name is searched for when the details are closed', async ({ app, sandbox }) => {
  await openMap(app);
  await app.page.getByLabel('Drogal', { exact: true }).first().waitFor();
  // The name is typed without Enter, so its search is still pending when the pin opens the
  // details.
  await app.fill('Buscar', 'panvel');
  await app.pressPin('Drogarias Pacheco');
  await app.sees('Traçar rota');
  await app.page.clock.runFor(5000);
  await app.sees('Traçar rota');
  // While the details are open the pending search must wait, since new results could take them
  // away. The log holds only the opening search.
  assert.equal((await searches(sandbox)).length, 1);

  await app.press('fechar detalhes do estabelecimento');
  await app.page.getByLabel('Drogal', { exact: true }).first().waitFor({ state: 'detached' });
  // Closing the details releases the search, with the typed name and still near the place shown.
  const [, { name, latitude }] = await searches(sandbox);
  assert.equal(name, 'panvel');
  assert.match(latitude, /^-23.561/);

  await app.fill('Buscar', 'drogaria');
  await app.page.keyboard.press('Enter');
  await app.sees('Avenida Paulista, 1499, Bela Vista');
  // The same rule for details opened from the list: the typed name must wait until they are
  // closed.
  await app.fill('Buscar', 'panvel');
  await app.press(/Endereço AVENIDA PAULISTA, 1499/);
  await app.sees('Traçar rota');
  await app.page.clock.runFor(5000);
  await app.sees('Traçar rota');
  await app.press('fechar detalhes do estabelecimento');
  await app.sees('Alameda Jau, 1177, Jardim Paulista');
});

const notSaved =
  'Ocorreu um erro na hora de favoritar o estabelecimento. Tente novamente mais tarde.';

test('a favourite stays as it was if its change is refused, and the user sees an error', async ({
  app,
  sandbox,
}) => {
  const operation = 'Establishment_bookmarkEstablishment';
  // The refusal travels inside a regular answer, as a code and a message in the data, and not as a
  // failed request. The caller awaits the returned promise so that the answer is in place before
  // the press.
  const refuse = (code: number, message: string) => {
    const answer = { __typename: 'Establishment_MessageStatus', code, status: '', message };
    return sandbox.control('answer', { operation, data: { [operation]: answer } });
  };

  await openMap(app);
  await app.pressPin('Drogal');
  await refuse(403, 'Limite de favoritos atingido');
  await app.press('Favoritar');
  await app.sees('Limite de favoritos atingido');
  await refuse(500, 'Internal server error');
  await app.press('Favoritar');
  // The message of a 403 is shown as it came, but that of a 500 is replaced by a general text.
  await app.sees(notSaved);
  // The error has to disappear first, or the next check for the same text could be met by this
  // one.
  await app.seesNo(notSaved);
  await sandbox.control('answer', { operation, drop: true });
  await app.press('Favoritar');
  await app.sees(notSaved);
  await app.press('Favoritar');
  // This label appears once the change has been accepted, so the press proves that the earlier
  // failures left the button usable.
  await app.press('Remover favorito');
});

test('the old interface restores the heart if its change is refused', async ({ app, sandbox }) => {
  const openOldMap = async (person: string) => {
    await openByPush({ app, sandbox }, 'authorized-network/map', person);
    await app.page.getByLabel('Drogal', { exact: true }).first().waitFor();
  };
  await openOldMap('ana.moreira@example.com');
  await app.press('Setar como favoritos');
  await app.sees('Farmacia Trianon');
  const operation = 'Establishment_bookmarkEstablishment';
  // Holding the failing answer leaves time to see the entry disappear before the refusal arrives
  // and brings it back.
  const held = await sandbox.hold({ operation, status: 500 });
  await app.page.getByRole('button', { name: 'Remover favorito' }).first().click();
  await app.seesNo('Farmacia Trianon');
  await held.letGo();
  await app.sees('Algo deu errado. Tente novamente mais tarde!');
  await app.sees('Farmacia Trianon');

  await app.forget();
  await openOldMap('silvia.farias@example.com');
  await app.press('Redes Credenciadas');
  await app.press(/^DROGAL. Endereço AVENIDA PAULISTA/);
  await app.press('Favoritar');
  await app.sees(/^Este cartão não permite favoritar redes/);
  // The heart was set at the press, so the refusal has to turn it back to its former state.
  await app.control('Remover favorito').waitFor({ state: 'detached' });
});

test('an establishment is called, reached and shared from its details', async ({
  app,
  sandbox,
}) => {
  await openMap(app);
  await app.pressPin('Farmacia Trianon');
  await app.press('(11) 5550-1008');
  await app.press('Traçar rota');
  await app.press('Compartilhar');
  assert.deepEqual(
    (await sandbox.log('opened')).map(({ url }) => url),
    [
      `${app.place === 'ios' ? 'telprompt' : 'tel'}:(11)5550-1008`,
      `http://maps.${app.place === 'ios' ? 'apple' : 'google'}.com/maps?daddr=ALAMEDA%20SANTOS%2C%201630%2C%20CERQUEIRA%20CESAR`,
    ],
  );
  const [shared] = await sandbox.log('shared');
  assert.equal(
    shared?.text,
    'FARMACIA TRIANON - ALAMEDA SANTOS, 1630, CERQUEIRA CESAR Horário de funcionamento: Horário comercial',
  );
});
