/*
 * Runs the prescription screens as a signed-in user against a sandbox service, from choosing a
 * file to upload, binding and removal. The tests steer the service through its sandbox: they make
 * an operation fail, hold its answer back or read the requests it got. They then compare what the
 * screen shows with what the service or the phone's store holds. Pictures in the store can outlast
 * a test, so some tests clear it or use another card, and many accept any number after 'Receita'.
 */
import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cloudStorage } from '@/platform/cloud-storage';
import { documentPicker } from '@/platform/document-picker';
import { browserFiles } from '@/platform/files/browserFiles';
import type { CurrentSale } from '@/records/purchase';
import { findWaiting, PrescriptionStore } from '@/services/prescriptions';
import { setItem } from '@/services/storage';
import { hasPrescription } from '../../../sandbox/business/prescriptions';
import { findAccount } from '../../../sandbox/services/accounts';
import { createWorld } from '../../../sandbox/world';
import { renderSignedIn } from '../../../test/renderSignedIn';
import { turns } from '../../../test/turns';

const saleData = {
  cardNumber: '6371000002010201',
  purchaseCode: '90012',
  sequenceCode: '7',
  purchaseDate: '2027-01-05T18:30:00.000Z',
};
/**
 * The same person as the login that most tests use. Pictures saved straight into the store for
 * this owner are therefore found by the app after the sign-in.
 */
const owner = { cpf: '52998224725', profileId: '201011', otherCards: [] };
/**
 * The purchase of saleData as the sandbox looks it up, with numbers in place of the texts '90012'
 * and '7'.
 */
const purchase = { authorization: 90012, sequence: 7 };

/**
 * Signs in, opens one of the two screens and replaces the parts that need a real phone: the cloud
 * upload and the file picker. A sale of null opens the screen without a purchase.
 */
const open = async (
  login: string,
  name: 'prescription/index' | 'prescription/send' = 'prescription/index',
  sale: CurrentSale | null = saleData,
) => {
  const app = await renderSignedIn(login, {
    name: 'prescription',
    params: { screen: name, params: { saleData: sale } },
  });
  // The upload writes into the world of this very app, so the service can find the file under its
  // path. That is why the app has to be rendered first.
  jest.spyOn(cloudStorage, 'uploadFile').mockImplementation(async (path) => {
    app.world.files.set(path, { type: 'application/pdf', content: Buffer.from('%PDF') });
  });
  // Each pick wraps a new Blob, whose four bytes match the size given.
  jest.spyOn(documentPicker, 'pick').mockImplementation(async () => {
    const uri = browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf');
    return { uri, name: 'receita.pdf', size: 4 };
  });
  return app;
};
/**
 * Waits for a button of this name and presses it in the same moment, because the check of a picture may
 * replace it right after. If lower screens have one, too, it takes the top one.
 */
const press = (name: string) =>
  waitFor(() => {
    // Throws as long as there is no enabled button of this name, which makes waitFor try again.
    const found = screen.getAllByRole('button', { name, disabled: false });
    for (const button of found.slice(-1)) fireEvent.press(button);
  });

// Takes back the replaced upload and picker, so that each test sets up its own.
afterEach(() => jest.restoreAllMocks());

// The first attempt uploads the picture but fails to bind it. The second one must only repeat the
// binding.
test("a purchase's prescription waits until it is bound, and is uploaded once", async () => {
  const { sandbox, world } = await open('529.982.247-25');
  await press('Anequiçar receita');
  await press('Entendi');
  // The app doesn't ask for the person, because the purchase already belongs to one.
  await press('Arquivo PDF');
  await screen.findByText('Receita 1');
  // Set before the press on 'Enviar', so that the upload itself still succeeds. The test counts on
  // the later attempt being answered normally.
  await sandbox.control('answer', { operation: 'Prescription_bindPrescription', status: 500 });
  await press('Enviar');
  await screen.findByText('Erro ao associar a imagem a receita');
  expect(hasPrescription(world, purchase)).toBe(false);

  await press('Voltar');
  await press('Continuar');
  await press('Enviar');
  await screen.findByText('Receita enviada com sucesso!');
  expect(hasPrescription(world, purchase)).toBe(true);
  // An array in toMatchObject must also agree in length, so this proves a single upload across
  // both presses on 'Enviar'.
  expect(await sandbox.requests('Prescription_addPrescription')).toMatchObject([
    { variables: { uploadInfo: { cardNumber: saleData.cardNumber } } },
  ]);

  await press('Ir para receitas anexadas');
  await screen.findByText('MIGUEL MOREIRA PRADO');
  expect(screen.queryByText('Continuar')).toBeNull();
});

// The first row fails at the upload, the second at the binding that follows it. Each has its own
// message.
test.each([
  ['Prescription_addPrescription', 'Algumas receitas anteriores não foram enviadas'],
  ['Prescription_bindPrescription', 'Uma receita anterior não foi associada à compra'],
])(
  'the summary of the next prescription tells that %s has failed for the earlier one',
  async (operation, message) => {
    const { sandbox } = await open('529.982.247-25');
    const attach = async () => {
      await press('Anequiçar receita');
      await press('Entendi');
      await press('Arquivo PDF');
    };
    await attach();
    await screen.findByText(/^Receita \d+$/);
    // Holding the answer keeps the first prescription under way while the second is attached. The
    // status 500 reaches the app only with letGo, when the summary of the second is already open.
    const held = await sandbox.hold({ operation, status: 500 });
    await press('Enviar');
    await screen.findByText('Enviando sua receita');
    await press('Voltar');
    await attach();
    await screen.findByText('Enviando sua receita anterior');
    await held.letGo();
    await screen.findByText(message);
    await press('Enviar');
    await screen.findByText('Receita enviada com sucesso!');
  },
);

// Each screen must cope with missing parameters: it shows its title or its text for an empty list,
// and still has a button that leads out.
test.each([
  ['prescription/index', 'Nenhuma receita foi encontrada'],
  ['prescription/send', 'Nenhuma receita aguarda o envio.'],
  ['prescription/show', 'Receita'],
  ['prescription/select-vorna', 'Beneficiários'],
  ['prescription/list-vorna', 'Nenhuma receita foi encontrada.'],
  ['prescription/show-vorna', 'Receita'],
] as const)('%s opens without parameters', async (name, text) => {
  await renderSignedIn('529.982.247-25', { name: 'prescription', params: { screen: name } });
  await screen.findByText(text);
  await screen.findAllByRole('button', { name: /^(Voltar|Fechar)$/ });
});

test('the summary sends the pictures of its own purchase, even if another purchase was opened last', async () => {
  const picture = () => browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf');
  const keep = (sale: CurrentSale) =>
    new PrescriptionStore().saveNewPicture(picture(), sale, undefined, owner);
  await keep(saleData);
  // Saved last and differing only in the purchase code, this picture would show up if the summary
  // went by the latest purchase.
  await keep({ ...saleData, purchaseCode: '90013' });
  const { world } = await open('529.982.247-25', 'prescription/send');

  await screen.findByText(/^Receita \d+$/);
  // One entry, although the store holds pictures of two purchases.
  expect(screen.getAllByText(/^Receita \d+$/)).toHaveLength(1);
  await press('Enviar');
  await screen.findByText('Receita enviada com sucesso!');
  expect(hasPrescription(world, purchase)).toBe(true);
});

// The first half uses a card that the account has, and the added picture goes to the check with
// that card and no question. The second half uses a card that it doesn't have, so the app must
// ask.
test('the user is only asked for the person if a picture does not tell it', async () => {
  const keep = (cardNumber: string) => {
    const picture = browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf');
    return new PrescriptionStore().saveNewPicture(picture, null, undefined, owner, cardNumber);
  };
  // The older pictures of the other tests are for the other dependent.
  const cardNumber = '6371000002010302';
  await keep(cardNumber);
  const { sandbox } = await open('529.982.247-25', 'prescription/index', null);
  await press('Continuar');
  await press('Adicionar outra');
  await press('Arquivo PDF');
  // The check starts some time after the file is picked, so the requests are read again until it
  // is among them.
  await waitFor(async () =>
    expect(
      await sandbox.requests('PrescriptionProcessor_checkPrescriptionValidationAI'),
    ).toMatchObject([{ variables: { input: { cardNumber } } }]),
  );

  // Unmounts the first app, so that the queries below see just the second one.
  cleanup();
  await keep('replaced');
  await open('529.982.247-25', 'prescription/index', null);
  await press('Continuar');
  await screen.findByText('Selecione o usuário');
});

test('a picture stays for the chosen person if its summary is opened again while it is sent', async () => {
  // Empties the store first, because a picture left by an earlier test could take part in the
  // upload.
  for (const record of await new PrescriptionStore().find()) {
    await new PrescriptionStore().removeData(record);
  }
  const picture = browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf');
  // 'replaced' matches no card of the account, so the person must be chosen on the summary.
  await new PrescriptionStore().saveNewPicture(picture, null, undefined, owner, 'replaced');
  const { sandbox } = await open('529.982.247-25', 'prescription/index', null);
  const operation = 'Prescription_addPrescription';
  // The first upload will fail, but only after the summary has been left and opened again. The
  // second press on 'Enviar' then shows which card the picture has kept.
  const held = await sandbox.hold({ operation, status: 500 });
  await press('Continuar');
  fireEvent.press(await screen.findByText('Miguel Moreira Prado'));
  await press('Enviar');
  // Makes sure that the upload has reached the service before the screen is left.
  await held.asked();
  await press('Voltar');
  await press('Continuar');
  await held.letGo();
  await press('Enviar');
  await screen.findByText('Receita enviada com sucesso!');
  const sent = { variables: { uploadInfo: { cardNumber: saleData.cardNumber } } };
  // Both attempts carry the chosen person's card. If the choice were lost, the second would differ
  // or the app would ask again.
  expect(await sandbox.requests(operation)).toMatchObject([sent, sent]);
});

test('a picture is checked before it is sent if the app was closed during its first check', async () => {
  const picture = browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf');
  // The empty object is a check without a result: it has neither a status nor reasons.
  await new PrescriptionStore().saveNewPicture(picture, saleData, {}, owner);
  const { sandbox } = await open('529.982.247-25', 'prescription/send');
  await screen.findByText('Aprovado');
  await press('Enviar');
  await screen.findByText('Receita enviada com sucesso!');
  const checks = await sandbox.requests('PrescriptionProcessor_validatePrescritionAI');
  // One check means that it was neither skipped nor repeated by the press on 'Enviar'.
  expect(checks).toHaveLength(1);
});

test('a refused picture is recalled until its reasons were shown', async () => {
  const picture = browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf');
  // The record keeps the reasons as JSON text. The list item puts the bullet before each of them.
  const reasonValidationAI = JSON.stringify({ reasons: ['Sem data'] });
  const refusal = { statusValidationAI: false, reasonValidationAI };
  await new PrescriptionStore().saveNewPicture(picture, saleData, refusal, owner);
  await open('529.982.247-25');
  await press('Continuar');
  await screen.findByText('• Sem data');
  await press('Voltar');
  // The list is read again when its screen comes back, so the button may take a moment to go.
  await waitFor(() => expect(screen.queryByText('Continuar')).toBeNull());
});

test("a picture waits under the profile for which it was taken, and not under the person's other one", async () => {
  const carlos = { ...owner, cpf: '11144477735' };
  const keep = (profileId: string | null, cardNumber: string) =>
    new PrescriptionStore().saveNewPicture(
      browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf'),
      null,
      undefined,
      { ...carlos, profileId },
      cardNumber,
    );
  // The account is looked up in a separate world, just to learn its profiles and the active card.
  const [own, other] = findAccount(createWorld(''), carlos.cpf)?.profiles ?? [];
  // The card of the first one has been replaced. The second one was taken with an earlier version.
  await keep(own?.id ?? '', '6371000000000000');
  await keep(null, own?.beneficiary.activeCard?.number ?? '');
  // Opens the summary under the profile with this index and counts the pictures that wait there.
  const waiting = async (profile: number) => {
    await renderSignedIn(
      carlos.cpf,
      { name: 'prescription', params: { screen: 'prescription/send' } },
      { profile },
    );
    // Either text ends the wait, so a count of 0 means an empty list and not one that is still
    // loading.
    await screen.findAllByText(/^Receita \d+$|^Nenhuma receita aguarda o envio/);
    const count = screen.queryAllByText(/^Receita \d+$/).length;
    cleanup();
    return count;
  };
  // Without a second profile the 0 below would prove nothing.
  expect(other).toBeDefined();
  // The calls run one after the other, so the first app is unmounted before the second starts.
  // Both pictures belong to the first profile: one by its id, the other by its card.
  expect([await waiting(0), await waiting(1)]).toEqual([2, 0]);
});

// The list starts with four entries. The first removal leaves three although an older answer with
// four arrives afterwards, and the second leaves two although its own answer is lost.
test('a removed prescription stays away, also if the answer is lost or an older list comes late', async () => {
  const { sandbox } = await renderSignedIn('529.982.247-25', {
    name: 'prescription',
    params: { screen: 'prescription/list-vorna', params: { cardNumber: '6371000002010100' } },
  });
  const count = async () =>
    (await screen.findAllByRole('button', { name: 'Excluir receita' })).length;
  const remove = async () => {
    await press('Excluir receita');
    await press('Quero excluir receita');
  };
  expect(await count()).toBe(4);

  // Set up before the screen is left, because coming back loads the list again and that is the
  // answer to catch. The service has then read the list before the removal.
  const list = catchAnswer('prescriptionsByCard');
  await press('Ver receita');
  await press('Voltar');
  await list.hasCome;
  await remove();
  await screen.findByText('Receita excluída com sucesso.');
  list.letGo();
  // Gives the late answer time to take effect, as a count taken at once could miss a wrong fourth
  // entry.
  await turns();
  expect(await count()).toBe(3);

  const removal = catchAnswer('removePrescription');
  await remove();
  await removal.hasCome;
  // The app then looks for it in the list, where a field of another prescription fails.
  const operation = 'Prescription_prescriptionsByCard';
  await sandbox.control('answer', { operation, failing: [`${operation}.0.storage`] });
  // The service has already removed the prescription, but to the app the request looks like a
  // failed connection.
  removal.lose();
  await waitFor(async () => expect(await count()).toBe(2));
  expect(screen.queryByText(/^Não foi possível excluir/)).toBeNull();
});

test('while a prescription is being removed, the lists of other cards can be read', async () => {
  const { sandbox } = await renderSignedIn('529.982.247-25', {
    name: 'prescription',
    params: { screen: 'prescription/select-vorna' },
  });
  await press('Cartão do Ana Beatriz Moreira');
  // Keeps the removal unfinished while the user goes back and opens the list of another card.
  const held = await sandbox.hold({ operation: 'Prescription_removePrescription' });
  await press('Excluir receita');
  await press('Quero excluir receita');
  await held.asked();
  await press('Voltar');
  await press('Cartão Vezizuder Avovarav Miguel Moreira Prado');
  await screen.findByRole('button', { name: 'Excluir receita' });
  // The message must appear even though the list in which the removal began has been left.
  await held.letGo();
  await screen.findByText('Receita excluída com sucesso.');
});

/** Lets the service handle the next request of this operation, but keeps the answer back. */
function catchAnswer(operation: string) {
  // Kept so that the replacement can pass requests on and put the original back.
  const { fetch } = globalThis;
  // Placeholders until the promises below fill them in. A promise runs its function at once, so
  // the real steps are there before catchAnswer returns.
  const steps = { arrive: () => {}, letGo: () => {}, lose: () => {} };
  const hasCome = new Promise<void>((resolve) => Object.assign(steps, { arrive: resolve }));
  const isDecided = new Promise<void>((letGo, refuse) =>
    Object.assign(steps, { letGo, lose: () => refuse(new TypeError('Failed to fetch')) }),
  );
  globalThis.fetch = async (url, init) => {
    const answer = await fetch(url, init);
    // Requests are told apart by the operation's name in their body. Others go through untouched.
    if (!String(init?.body).includes(operation)) return answer;
    // Puts the original back before waiting, so that just one answer is caught and later requests
    // aren't held up.
    globalThis.fetch = fetch;
    steps.arrive();
    // After lose this throws, and the caller gets a network error in place of the answer. Tests
    // await hasCome first, so the rejection finds someone waiting for it.
    await isDecided;
    return answer;
  };
  return { hasCome, letGo: () => steps.letGo(), lose: () => steps.lose() };
}

test('an ended session asks for a new sign-in and keeps the prescription to be sent later', async () => {
  const { sandbox, place } = await open('529.982.247-25');
  await press('Anequiçar receita');
  await press('Entendi');
  await press('Arquivo PDF');
  await screen.findByText(/^Receita \d+$/);
  await sandbox.control('answer', { operation: 'Prescription_addPrescription', status: 401 });
  // The expiry time counts seconds from 1970, so 1 is long past. The token is replaced only now,
  // because attaching the picture needs a valid session.
  await setItem('token', `e30.${btoa(JSON.stringify({ exp: 1 }))}.e30`);
  await press('Enviar');
  await waitFor(() => expect(place().name).toBe('tokenExpired'));
  // Reads the store directly: the refused upload must leave the picture waiting for this owner and
  // purchase.
  expect(await findWaiting(owner, saleData)).toHaveLength(1);
});
