/*
 * Looks for medicines by name, by bar code and through the favourites, and checks whether the card
 * can buy them and at what discount. Bar codes come from the sandbox's own catalogue, so a picture
 * for the camera or a typed code always matches the data behind the answers. The device's camera
 * picture and permissions are set through the sandbox before the reader is opened.
 */
import assert from 'node:assert/strict';
import { catalogue } from '../sandbox/business/products/data';
import type { AppPage } from './AppPage';
import { pictureOfBox } from './barCode';
import { goBack } from './goBack';
import { test } from './harness';
import { openByPush } from './openByPush';
import { signedIn } from './signIn';

const canBuy = 'Você pode comprar esse produto usando o cartão da Tavelmira!';

/**
 * An unknown name gives an empty code instead of an exception, so the names passed in must be
 * spelled exactly as in the catalogue.
 */
const codeOf = (name: string) =>
  catalogue.find(({ product }) => product.name === name)?.product.ean?.code ?? '';

async function openSearch(app: AppPage): Promise<void> {
  await signedIn(app);
  await app.press('Ver benefícios.');
  await app.press('Buscar medicamentos');
  await app.sees('Buscados recentemente');
}

test('finds a medicine by its name and shows its price with the card', async ({ app, sandbox }) => {
  await openSearch(app);
  await app.sees('Nenhuma busca encontrada');
  // The spaces around the text are deliberate: the request checked below must carry the trimmed
  // 'losar'.
  await app.fill('Buscar medicamento', '  losar ');
  await app.press('Losartana Potássica');
  await app.press(/^Produto losartana potássica, .*100 mg/);
  await app.sees(canBuy);
  await app.sees('80%');
  await app.press('Sem receita');
  await app.sees('70%');
  const [suggestions] = await sandbox.requests('Products_suggestions');
  assert.deepEqual(suggestions?.variables, { name: 'losar' });
  const requests = await sandbox.requests('Products_products');
  // Compares the names of the variables and their order, not their values. The two product
  // requests differ in how they name the beneficiary.
  assert.deepEqual(
    requests.map(({ variables }) => Object.keys(variables ?? {})),
    [
      ['ean', 'name', 'beneficiaryId', 'cardNumber'],
      ['ean', 'name', 'cardNumber', 'beneficiary'],
    ],
  );

  await goBack({ app, sandbox });
  await app.seesNo(canBuy);
  await app.press('Limpar busca');
  // Nothing is typed this time, so the name comes from the recent searches, which were empty when
  // the test began.
  await app.press('Losartana Potássica');
  await app.sees('Resultado da busca');
  await app.press('Voltar');
  await app.sees('Saldo disponível');
});

test('finds a medicine by its bar code, read by the camera or typed', async ({ app, sandbox }) => {
  await sandbox.control('device', { picture: pictureOfBox(codeOf('AMOXIBRISA')) });
  await openSearch(app);
  await app.press('Abrir Leitor de Código de barras');
  await app.press(/^Produto amoxibrisa/);
  await app.sees(canBuy);
  await app.press('Sem receita');
  await app.sees('Você não pode comprar esse produto sem apresentar receita médica.');
  await goBack({ app, sandbox });
  // Without a picture the reader has nothing to decode, which leaves the way through manual entry.
  await sandbox.control('device', { picture: null });

  await app.fill('Buscar medicamento', 'losar');
  await app.press('Abrir Leitor de Código de barras');
  await app.press(/^Preencher manualmente/);
  await app.fill('Código de barra', codeOf('MINOXIVELA'));
  await app.press('Continuar');
  await app.press(/^Produto minoxivela/);
  // The old interface's search is still open below, so there are two fields.
  const field = app.page.getByPlaceholder('Buscar medicamento').last();
  // The code typed in the reader must not replace the text that was in the search field before.
  assert.equal(await field.inputValue(), 'losar');
  await app.sees('Você não pode comprar esse produto usando o cartão da Tavelmira.');
});

test('says why a box can’t be read or found', async ({ app, sandbox }) => {
  await sandbox.control('device', { permissions: 'deny' });
  await openSearch(app);
  await app.press('Abrir Leitor de Código de barras');
  await app.sees('Não tenho acesso à sua câmera');
  await app.press('Cancelar');

  await sandbox.control('device', {
    permissions: 'grant',
    picture: pictureOfBox(codeOf('DIPIRELA')),
  });
  // Loses a single answer: the first lookup shows the connection error, and the retry gets the
  // real product.
  await sandbox.control('answer', { operation: 'Products_products', drop: true });
  await app.press('Abrir Leitor de Código de barras');
  await app.sees('Ooops, erro de conexão! Verifique sua conexão com a internet.');
  await app.press('Tentar novamente');
  await app.press(/^Produto dipirela/);
  await app.sees(canBuy);
});

test('adds and removes a favourite in the old interface', async ({ app, sandbox }) => {
  await openByPush({ app, sandbox }, 'medications/search', 'marina.vidal@example.com');
  await app.fill('Buscar medicamento', 'sertralu');
  await app.press('Sertralume');
  await app.press(/^Produto sertralume, .* 50 mg/);
  await app.press('adicionar aos favoritos');
  await app.press('Entenda o cálculo');
  await app.sees('R$ 35,00');
  await goBack({ app, sandbox });

  await app.press('Medicamentos Favoritos');
  await app.press(/^Produto sertralume/);
  await app.sees(canBuy);
  await app.press('Remover dos favoritos');
  // The favourite removed was the only one, so the list must now show its empty text.
  await app.sees(/Você ainda não guardou/);
});
