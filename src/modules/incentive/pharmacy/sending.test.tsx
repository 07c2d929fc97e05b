/*
 * Tests the sending of the incentive request through the whole screen, against a sandbox that
 * plays the server. Each test first opens the list and ticks a purchase with `choosePurchase`.
 * Then it changes the sandbox's data, its next answers or the stored note of an open request, and
 * presses the button with `send`. The order matters: what is changed after the choice shows what
 * the code reads anew while it sends. Most checks look at the message on the screen and at the
 * requests that reached the sandbox.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cloudStorage } from '@/platform/cloud-storage';
import { leaveSession } from '@/services/leave-session';
import { getItem, setItem } from '@/services/storage';
import { archiveOf } from '../../../../sandbox/business/prescriptions/data';
import { purchasesOf } from '../../../../sandbox/business/statement';
import { findAccount } from '../../../../sandbox/services/accounts';
import type { World } from '../../../../sandbox/world';
import { renderSignedIn } from '../../../../test/renderSignedIn';

/**
 * Only rows with both documents have a label that begins with "Selecionar", so this finds the
 * checkbox and not the button for the details.
 */
const purchase = /^Selecionar Compra em DROGARIA SANTA MARGARIDA/;
const failed = 'Ocorreu um erro, por favor tente novamente.';
const request = 'solicitação de incentivo para Drogaria Santa Margarida 24 Horas';
const sent = `Sua ${request} foi enviada para análise.`;

/** Opens the list and chooses the only purchase that has both documents. */
async function choosePurchase() {
  const opened = await renderSignedIn('529.982.247-25', {
    name: 'incentive',
    params: { screen: 'incentive/purchasePharmacyData' },
  });
  // Puts each copied prescription into the sandbox's files instead of uploading it, so the copy
  // exists there when the request names it.
  jest.spyOn(cloudStorage, 'uploadBytes').mockImplementation(async (path, bytes) => {
    opened.world.files.set(path, { type: 'image/png', content: Buffer.from(bytes) });
  });
  fireEvent.press(await screen.findByLabelText(purchase));
  return opened;
}

/**
 * `send` looks for the enabled button, so a second `send` in a test waits until the first one has
 * ended and the purchase can be sent again.
 */
const button = (disabled: boolean) => ({ name: 'Enviar solicitação', disabled, busy: false });
const send = async () => {
  fireEvent.press(await screen.findByRole('button', button(false)));
};

// Takes the replaced upload away, so that no test gets the one of the test before.
afterEach(() => jest.restoreAllMocks());

test('the request has the prescriptions that the purchase has when it is sent', async () => {
  const { sandbox, world } = await choosePurchase();
  const { purchases, prescriptions } = archiveOf(world);
  // Every purchase gets all prescriptions after the list was loaded. The request can have the full
  // number only if `readPrescriptions` asks again during the sending.
  for (const ids of purchases.values()) for (const { id } of prescriptions) ids.add(id);
  await send();
  await screen.findByText('Documentos enviados');
  const [sent] = await sandbox.requests('SendIncentivePharmacyData');
  expect(Object(sent?.variables).incentives[0].prescriptionUrls).toHaveLength(prescriptions.length);
});

test('of the prescriptions only a missing address stops the request', async () => {
  const { sandbox } = await choosePurchase();
  const operation = 'Prescription_prescriptionsOfTransaction';
  // The answers are used in this order. In the first sending an address is missing, so
  // `readPrescriptions` throws. In the second only a name is missing, every address is there, and
  // the error is passed over.
  for (const field of ['storage', 'name']) {
    await sandbox.control('answer', { operation, failing: [`${operation}.0.${field}`] });
  }
  await send();
  await screen.findByText(failed);
  await send();
  await screen.findByText('Documentos enviados');
});

test.each(['purchaseCode', 'incentiveStatus', 'whole list'])(
  'nothing is sent or told as sent while the %s of earlier requests is missing',
  async (field) => {
    const { sandbox, world } = await choosePurchase();
    const operation = 'VornaWallet_pharmacyBenefitIncentivesAlreadySent';
    // With all fields present, these refused requests would block nothing. Without its code an
    // entry may belong to the chosen purchase, and without its status nobody knows whether it was
    // refused, so `loadSent` throws in both cases.
    const refused = purchasesOf(world).map(({ authorization: { id } }) => ({
      purchaseCode: id,
      incentiveStatus: 'rejected',
      [field]: null,
    }));
    const errors = [{ message: 'Internal server error' }];
    const list = field === 'whole list' ? null : refused;
    // Is given once, so the second `send` gets a full list and goes through.
    await sandbox.control('answer', { operation, data: { [operation]: list }, errors });
    await send();
    await screen.findByText(failed);
    expect(await sandbox.requests('SendIncentivePharmacyData')).toEqual([]);
    await send();
    await screen.findByText('Documentos enviados');
  },
);

/** Notes a request whose answer never came, by default one of some minutes ago. Gives the note. */
async function noteLostRequest(world: World, form: string, details: object, minutesAgo = 5) {
  // The note is kept under the form's name and the person's id, so it counts only for the person
  // who is signed in here. The tests sign in with the same account.
  const { id } = findAccount(world, '529.982.247-25')?.profiles[0]?.beneficiary ?? {};
  // The default of 5 minutes gives a time 300,000 ms before now.
  const sentAt = Date.now() - minutesAgo * 60_000;
  const note = JSON.stringify({ [`${form} ${id}`]: { ...details, sentAt } });
  await setItem('incentive_open_request', note);
  return note;
}

test('a lost request that the list only has at the second look is not sent again', async () => {
  const { sandbox, world } = await choosePurchase();
  const codes = purchasesOf(world).map(({ authorization }) => authorization.id);
  await noteLostRequest(world, 'purchases', { codes }, 0);
  const operation = 'VornaWallet_pharmacyBenefitIncentivesAlreadySent';
  const arrived = codes.map((purchaseCode) => ({ purchaseCode, incentiveStatus: 'requested' }));
  // The first look finds an empty list, and the later ones find the request. Then no chosen
  // purchase is left to send, and the sending ends as a success without a new request.
  await sandbox.control('answer', { operation, data: { [operation]: [] } });
  await sandbox.control('answer', { operation, data: { [operation]: arrived }, times: 9 });
  // The fake clock lets the ten seconds pass at once, which covers the pause before the second
  // look. It starts only after the screen is open and ends before the message is awaited.
  jest.useFakeTimers();
  await send();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  jest.useRealTimers();
  await screen.findByText('Documentos enviados');
  expect(await sandbox.requests('SendIncentivePharmacyData')).toEqual([]);
});

test('an earlier request that can never be read stops no other purchase', async () => {
  const { sandbox, world } = await choosePurchase();
  await noteLostRequest(world, 'purchases', { codes: ['other'] });
  const operation = 'VornaWallet_pharmacyBenefitIncentivesAlreadySent';
  // The entry has a code but no status, so it never counts as arrived. Its code is not that of the
  // chosen purchase, so `loadSent` doesn't fail for that one.
  const data = { [operation]: [{ purchaseCode: 'other', incentiveStatus: null }] };
  const errors = [{ message: 'Internal server error' }];
  await sandbox.control('answer', { operation, data, errors, times: 9 });
  await send();
  await screen.findByText('Documentos enviados');
});

test.each([
  ['is forgotten', undefined],
  ['stops no purchase, although nobody knows whether it has arrived', 500],
])('before a purchase is sent, a lost receipt of its pharmacy %s', async (_, status) => {
  const { sandbox, world } = await choosePurchase();
  const receipt = { receipt: 'hash', merchantName: 'Drogaria Santa Margarida', earlierIds: [] };
  const note = await noteLostRequest(world, 'documents', receipt);
  if (status) {
    // With this answer the statement can't be read, so the search for the receipt fails.
    // `usePurchasesRequest` catches that and goes on.
    await sandbox.control('answer', { operation: 'VornaWallet_accountStatements', status });
  }
  await send();
  await screen.findByText('Documentos enviados');
  // The notes of both forms share this storage key. An unchanged text shows that the purchase's
  // own note was removed and the receipt's was kept, while '{}' shows that neither is left.
  expect(await getItem('incentive_open_request')).toBe(status ? note : '{}');
});

test('a purchase that has lost its prescription leaves the choice', async () => {
  const { world } = await choosePurchase();
  // The sending begins with `load()`, which brings the purchase back without its prescription. The
  // row then loses its checkbox, the choice becomes empty and the button is disabled.
  archiveOf(world).purchases.clear();
  await send();
  await screen.findByText(failed);
  await screen.findByRole('button', button(true));
  expect(screen.queryByLabelText(purchase)).toBeNull();
});

test.each([
  [sent, {}],
  [
    `Não foi possível enviar sua ${request}. Tente novamente.`,
    { data: null, errors: [{ message: 'Bad request', statusCode: 400 }] },
  ],
])('people who look at another purchase stay there and read: %s', async (message, answer) => {
  const { sandbox, place } = await choosePurchase();
  const held = await sandbox.hold({ operation: 'SendIncentivePharmacyData', ...answer });
  await send();
  // Waits until the request has reached the sandbox. Only then does the person move to the other
  // purchase, so the answer surely comes while another screen is open.
  await held.asked();
  fireEvent.press(await screen.findByLabelText(/^Ver detalhes\. Compra em FARMÁCIA DO PARQUE/));
  await waitFor(() => expect(place().name).toBe('extract/extract-detail'));
  await held.letGo();
  await screen.findByText(message);
  expect(place().name).toBe('extract/extract-detail');
});

test('the end is told although the session has ended meanwhile', async () => {
  const { sandbox } = await choosePurchase();
  const held = await sandbox.hold({ operation: 'SendIncentivePharmacyData' });
  await send();
  await held.asked();
  // The middle part of a token holds its data, and `exp` counts seconds from the start of 1970, so
  // this one ran out long ago. It is stored after the request was asked, so the sending itself
  // began within a session.
  await setItem('token', `a.${btoa(JSON.stringify({ exp: 1 }))}.c`);
  await held.letGo();
  await screen.findByText('Sua sessão expirou');
  await screen.findByText(sent);
});

test('no request is sent if the person signs out while the prescriptions are copied', async () => {
  let finish = () => {};
  const copying = new Promise<void>((done) => {
    finish = done;
  });
  const { sandbox } = await choosePurchase();
  // Has to come after `choosePurchase`, whose own replacement would otherwise win. The copy now
  // hangs until `finish` is called.
  const upload = jest.spyOn(cloudStorage, 'uploadBytes').mockReturnValue(copying);
  await send();
  await waitFor(() => expect(upload).toHaveBeenCalled());

  await act(() => leaveSession());
  // With a new token in place a late request could go out in the next person's name. `inSession`
  // around the copying has to stop the sending before that, and without an error message for the
  // next person.
  await setItem('token', 'of the next person');
  await act(async () => finish());
  expect(await sandbox.requests('SendIncentivePharmacyData')).toEqual([]);
  expect(screen.queryByText(failed)).toBeNull();
});
