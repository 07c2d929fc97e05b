/*
 * Drives the medicines screens as a signed-in user against a sandboxed service and checks them by
 * their labels and texts. Tests that need a failing, dropped or held answer arrange it on
 * `sandbox` before the press that sends the request, since a later change would miss it. Small
 * helpers open a search by bar code, press a control or pick a suggestion, and the tests then
 * count requests or look for what is shown. Before a test claims that something is absent, it
 * first waits for something else that proves the screen has moved on. The last test swaps in its
 * own screen to run the old search on behalf of a refund.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { useRouteContext } from '@/services/app-state';
import { RefundSchema, save, select } from '@/services/database';
import { bookmarksOf, catalogue } from '../../../sandbox/business/products/data';
import { renderSignedIn } from '../../../test/renderSignedIn';
import { turns } from '../../../test/turns';
import { MedicationsSearch } from './search/classic/MedicationsSearch';

const ana = '529.982.247-25';
const offline = 'Ooops, erro de conexão! Verifique sua conexão com a internet.';
const failed = 'Ocorreu um erro ao buscar os medicamentos';
const SEARCH = 'Products_products';
const TOGGLE = 'Products_toggleBookmark';

const codeOf = (name: string) =>
  catalogue.find(({ product }) => product.name === name)?.product.ean?.code ?? '';

/** Opens the search with a medicine's bar code, like the screen that reads bar codes. */
const openWith = (name: string, at: 'search' | 'search-vorna' = 'search-vorna') =>
  renderSignedIn(ana, {
    name: 'medications',
    params: { screen: `medications/${at}`, params: { term: codeOf(name) } },
  });

/**
 * Looked up once when the module loads. The test with the second phone needs this id to delete the
 * product from the stored bookmarks.
 */
const glicoveta = catalogue.find(({ product }) => product.name === 'GLICOVETA')?.product.id ?? '';

/** Presses a control, and does not wait for what it does. */
const press = async (label: string | RegExp) => {
  // The lookup waits for the control and rejects if several match, so a label must be unique on
  // the screen at that moment.
  fireEvent.press(await screen.findByLabelText(label));
};

/** Types the beginning of a name and presses the suggestion of that name. */
async function searchFor(name: string) {
  const field = await screen.findByLabelText('Buscar medicamento');
  // Shorter than the name on purpose, so that the suggestion has to supply the rest: "Dipirela" is
  // submitted as "Dipir", "Metformina" as "Metfo".
  const text = name.slice(0, 5);
  fireEvent(field, 'submitEditing', { nativeEvent: { text } });
  // A string label must match in full and in case, so `name` has to be written just as the
  // suggestion shows it.
  await press(name);
}

test('a failed search never shows the products of an earlier search', async () => {
  const { sandbox } = await openWith('LOSAJARA');
  await screen.findByLabelText(/^Produto losajara/);

  // Affects the next search only. The retry below gets its products without the sandbox being set
  // again.
  await sandbox.control('answer', { operation: SEARCH, drop: true });
  await searchFor('Dipirela');
  await screen.findByText(offline);
  await screen.findByText(failed);
  // Checked after both error texts have appeared, so the old product is missing from the final
  // state and not just from a moment of loading.
  expect(screen.queryByLabelText(/^Produto losajara/)).toBeNull();
  fireEvent.press(screen.getByText('Tentar novamente'));
  await screen.findAllByLabelText(/^Produto dipirela/);

  // Searching for the same medicine again sends no new request.
  const before = (await sandbox.requests(SEARCH)).length;
  await searchFor('Dipirela');
  await screen.findAllByLabelText(/^Produto dipirela/);
  // The count has to equal the one taken before the repeated search, which shows that its products
  // came without asking the service.
  expect(await sandbox.requests(SEARCH)).toHaveLength(before);
});

test('after two quick searches only the result of the last one is shown', async () => {
  const { sandbox } = await openWith('LOSAJARA');
  await screen.findByLabelText(/^Produto losajara/);
  // Holds back the answer to the first search only; the search for Metformina below is answered
  // while this one still waits.
  const held = await sandbox.hold({ operation: SEARCH });
  await searchFor('Dipirela');
  // Without this wait the second search could start before the first request was sent, and the two
  // would no longer overlap.
  await held.asked();
  await searchFor('Metformina');
  await screen.findAllByLabelText(/^Produto metformina/);
  await held.letGo();
  // Gives the late answer time to be handled. Checked at once, the line below would pass even if
  // that answer replaced the list.
  await turns();
  expect(screen.queryByLabelText(/^Produto dipirela/)).toBeNull();
});

test('in the old search screen readers only say by themselves that nothing was found', async () => {
  await renderSignedIn(ana, { name: 'medications', params: { screen: 'medications/search' } });
  // Set up after the first render and cleared, so that only announcements caused by the two
  // searches are counted.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const field = await screen.findByLabelText('Buscar medicamento');
  // Submitted directly instead of through `searchFor`, which would wait for a suggestion to press.
  fireEvent(field, 'submitEditing', { nativeEvent: { text: 'xyz' } });
  await screen.findByText('Nenhum resultado encontrado.');
  await searchFor('Dipirela');
  await screen.findAllByLabelText(/^Produto dipirela/);
  // Compares the whole list of calls, so a second announcement, for example for the products found
  // afterwards, would fail the test.
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Nenhum resultado encontrado.']);
});

test('tells what the card pays, or that this could not be loaded', async () => {
  const { sandbox } = await openWith('AMOXIBRISA');
  await screen.findByLabelText(/^Produto amoxibrisa/);
  // The details are requested with the same operation as the list. The failure is therefore set
  // only once the list is there, so that it hits the details.
  await sandbox.control('answer', { operation: SEARCH, status: 500 });
  await press(/^Produto amoxibrisa/);
  await screen.findByText(/^Não consegui carregar os dados desse produto/);
  fireEvent.press(screen.getByText('Tentar novamente'));

  await screen.findByText('Você pode comprar esse produto usando o cartão da Tavelmira!');
  // The covered part and the user's own part are both 50%, so the text appears twice.
  expect(screen.getAllByText('50%')).toHaveLength(2);
  await press('Sem receita');
  await screen.findByText('Você não pode comprar esse produto sem apresentar receita médica.');
  expect(screen.queryByText('Co-participação')).toBeNull();
});

test('the details keep showing what the card pays while the list is refreshed', async () => {
  const { sandbox } = await openWith('AMOXIBRISA');
  await screen.findByLabelText(/^Produto amoxibrisa/);
  // Must come before the refresh, so that the list's new answer is still outstanding while the
  // details are opened and loaded.
  const held = await sandbox.hold({ operation: SEARCH });
  fireEvent(screen.getByText('Resultado da busca'), 'refresh');
  await held.asked();
  await press(/^Produto amoxibrisa/);
  const message = 'Você pode comprar esse produto usando o cartão da Tavelmira!';
  await screen.findByText(message);
  await held.letGo();
  await turns();
  // Looked up again after the refreshed list has arrived, because that list must not wipe out the
  // rules loaded for the open product.
  expect(screen.getByText(message)).toBeTruthy();
});

test('two quick presses on a heart send one request, and a failure is told', async () => {
  const { sandbox } = await openWith('DIPIRELA');
  await press(/^Produto dipirela/);
  const heart = await screen.findByLabelText('adicionar aos favoritos');
  fireEvent.press(heart);
  // Pressed again without waiting in between, so the first request is still under way. The second
  // press must be ignored, not sent as a removal.
  fireEvent.press(heart);
  await screen.findByLabelText('Remover dos favoritos');
  expect(await sandbox.requests(TOGGLE)).toHaveLength(1);

  await sandbox.control('answer', { operation: TOGGLE, status: 500 });
  await press('Remover dos favoritos');
  await screen.findByText('Algo deu errado. Tente novamente mais tarde!');
  await screen.findByLabelText('adicionar aos favoritos');
});

/**
 * `before` receives the services ahead of the render, which is the only chance to influence
 * requests that the screen sends as it opens.
 */
const openFavorites = (before?: NonNullable<Parameters<typeof renderSignedIn>[2]>['before']) =>
  renderSignedIn(
    ana,
    { name: 'medications', params: { screen: 'medications/favorite-medication-vorna' } },
    { before },
  );
const FAVORITES = 'Products_beneficiaryBookmarks';

test('the favourites are requested three times before an error is shown', async () => {
  const { sandbox } = await openFavorites((services) =>
    services.control('answer', { operation: FAVORITES, times: 3, status: 500 }),
  );
  await screen.findAllByText(failed);
  // Exactly as many failures were arranged as attempts are expected, so the error appears only
  // after the third one.
  expect(await sandbox.requests(FAVORITES)).toHaveLength(3);

  await sandbox.control('answer', { operation: FAVORITES, failing: [FAVORITES] });
  fireEvent.press(screen.getByText('Tentar novamente'));
  // The press adds one request to the three earlier ones. It fails in another way, and the button
  // is then needed once more.
  expect(await sandbox.requests(FAVORITES)).toHaveLength(4);
  fireEvent.press(await screen.findByText('Tentar novamente'));

  await press(/^Produto glicoveta/);
  await press('Remover dos favoritos');
  // The list can be read again once the sheet with the details has closed.
  await screen.findByLabelText(/^Produto losajara/);
  // Another favourite has just been found, so the list is on the screen and the absence of this
  // one means something.
  expect(screen.queryByLabelText(/^Produto glicoveta/)).toBeNull();
});

test('the search shows when a product was removed from the favourites', async () => {
  await openWith('GLICOVETA');
  await screen.findByLabelText(/^Produto glicoveta/);
  await press('Medicamentos Favoritos');
  await press(/^Produto glicoveta/);
  await press('Remover dos favoritos');
  await waitFor(() => expect(screen.queryByLabelText(/^Produto glicoveta/)).toBeNull());

  // Goes back to the search result that was loaded before the removal. Its product must show the
  // new state of the heart all the same.
  fireEvent.press(screen.getByTestId('header-backButton'));
  await press(/^Produto glicoveta/);
  await screen.findByLabelText('adicionar aos favoritos');
});

test('the service decides about a heart, and the favourites learn of a product that was just added', async () => {
  const { sandbox, world } = await openWith('DIPIRELA');
  const held = await sandbox.hold({ operation: TOGGLE });
  await press(/^Produto dipirela/);
  await press('adicionar aos favoritos');
  await held.asked();
  // Closes the details while the request for the heart is still held, so that the favourites open
  // before the service has decided.
  fireEvent.press(await screen.findByLabelText(/^Tocar fora/));
  await press('Medicamentos Favoritos');
  await screen.findByLabelText(/^Produto glicoveta/);
  await held.letGo();
  // The product joins a list that is already open, once the held answer is released.
  await screen.findByLabelText(/^Produto dipirela/);

  // Another phone removes it meanwhile.
  for (const kept of bookmarksOf(world).values()) kept.delete(glicoveta);
  await press(/^Produto glicoveta/);
  await press('Remover dos favoritos');
  // Counts the requests for both hearts: the one for dipirela was the first, this one for
  // glicoveta is the second.
  await sandbox.asked(TOGGLE, 2);
  // The service had already lost this bookmark, so the first press put it back there. The heart
  // follows the service and still offers the removal, which takes a second press.
  await press('Remover dos favoritos');
  await waitFor(() => expect(screen.queryByLabelText(/^Produto glicoveta/)).toBeNull());
});

test.each(['search', 'search-vorna', 'favorite-medication', 'favorite-medication-vorna'] as const)(
  'people who wait for their first card read why %s shows no medicines',
  async (at) => {
    await renderSignedIn('saulo.vieira@example.com', {
      name: 'medications',
      params: { screen: `medications/${at}` },
    });
    // The search screens explain this only after a search, the favourites as soon as they open.
    if (at.startsWith('search')) await searchFor('Dipirela');
    await screen.findByText('Você verá os medicamentos aqui assim que receber seu cartão.');
    // Trying again cannot help before the card has arrived, so this must not look like an ordinary
    // failure.
    expect(screen.queryByText('Tentar novamente')).toBeNull();
  },
);

/** The old interface's search, opened by a refund. */
const BorrowedSearch = () => {
  // Renders nothing until the effect has stored the route, so the search knows from its first
  // render that it serves a refund.
  const { routeContext, saveRouteContext } = useRouteContext();
  useEffect(() => saveRouteContext({ route: 'refund' }), [saveRouteContext]);
  return routeContext?.route ? <MedicationsSearch /> : null;
};

/**
 * Allows for binary fractions in sums such as 3 × 12.34: a difference below 0.00005 still counts
 * as equal.
 */
const reais = (amount: number) => expect.closeTo(amount, 4);

test('a refund uses the search to add a product to its purchase', async () => {
  await renderSignedIn(
    ana,
    { name: 'medications/search', params: { term: codeOf('LOSAJARA') } },
    { screen: BorrowedSearch },
  );
  await press(/^Produto losajara/);
  // The digits are read as cents, so "1234" means 12.34. The quantity starts at 1 and two presses
  // make it 3, which gives 3 × 12.34 = 37.02.
  fireEvent.changeText(await screen.findByLabelText('Digite o valor unitário pago'), '1234');
  await press('Aumentar Quantidade');
  await press('Aumentar Quantidade');
  await screen.findByText('Valor total: R$\u00a037,02');
  await press('Adicionar Produto');
  // No refund is stored yet, so there is nothing to add the product to. The sheet stays open and
  // keeps the quantity and price for the second attempt.
  await screen.findByText('Houve um erro. Tente novamente mais tarde.');

  await save(RefundSchema, { uuid: 'refund', invoiceData: { products: [] } });
  await press('Adicionar Produto');
  await waitFor(() => expect(screen.queryByLabelText('Adicionar Produto')).toBeNull());
  // Reads the database repeatedly, because the sheet may be gone before the write can be seen. The
  // array must match in length, so the failed attempt may not have left a product behind.
  await waitFor(async () => {
    const [refund] = (await select(RefundSchema)) ?? [];
    expect(refund?.invoiceData).toMatchObject({
      info: { totalRefundValue: reais(37.02) },
      products: [
        { name: 'LOSAJARA', quantity: 3, unitValue: reais(12.34), totalValue: reais(37.02) },
      ],
    });
  });
});
