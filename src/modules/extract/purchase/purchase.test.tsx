/*
 * Drives the detail screen of a purchase against a sandbox: rating the service, sending an invoice
 * and sending a prescription. The purchase is picked from the sandbox statement while the module
 * loads, and each test opens the screen with it through open, changing only the parameters it is
 * about. The tests then press texts as a user would and compare the screen with the requests the
 * sandbox has received. Single operations are made to fail or are held back to reach the moments
 * between a request and its answer.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cloudStorage } from '@/platform/cloud-storage';
import { documentPicker } from '@/platform/document-picker';
import { browserFiles } from '@/platform/files/browserFiles';
import type { PurchaseDetailParams } from '@/routes/extract';
import { isAccessKeyValid } from '@/services/brazil';
import { formatUserExtractItem } from '@/services/statement/purchaseDetail';
import { purchasesOf } from '../../../../sandbox/business/statement';
import { createWorld } from '../../../../sandbox/world';
import { renderSignedIn } from '../../../../test/renderSignedIn';

const ana = '52998224725';

/** A purchase of Ana in the last closed cycle, without rating and documents. */
const bought = purchasesOf(createWorld('http://sandbox.test')).find(
  ({ authorization }) => authorization.id === '20101101',
);
const detail = bought && formatUserExtractItem(bought);
// Stops at load time with one clear message if the purchase is gone, instead of letting each test
// fail in its own way. It also narrows detail for the functions below.
if (!detail) throw new Error('The sandbox has other purchases now');

/** Parameters for the screen that show the purchase with another date or card, for example. */
const changed = (changes: Partial<PurchaseDetailParams['detail']['purchase']>) => ({
  detail: { ...detail, purchase: { ...detail.purchase, ...changes } },
});

/**
 * Starts with everything allowed and a limit of 360 days. The changes are spread last and win, but
 * they replace a whole detail, which is why changed builds a complete one.
 */
const open = async (changes: Partial<PurchaseDetailParams> = {}) => {
  const params = {
    detail,
    isAllowedSendInvoice: true,
    sendInvoiceLimitDays: 360,
    isAllowedSendReceita: true,
    ...changes,
  };
  // This limit is set on the person in the sandbox, while the one for invoices travels in the
  // route parameters.
  const parameters = { LimiteDiasEnvioReceita: '360' };
  return renderSignedIn(
    ana,
    { name: 'extract', params: { screen: 'extract/extract-detail', params } },
    { before: (services) => services.control('person', { cpf: ana, parameters }) },
  );
};

/**
 * findByText waits for the text, so a press can directly follow a navigation or an answer. It
 * throws if several elements match.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const sees = (text: string | RegExp) => screen.findByText(text);
/** Presses the arrow of the open screen. The screens below have one, too. */
const goBack = () => {
  // The last match belongs to the screen on top. getAllByLabelText throws if there is no arrow, so
  // the check after it only satisfies the type of at.
  const arrow = screen.getAllByLabelText('Voltar').at(-1);
  if (arrow) fireEvent.press(arrow);
};

test('a rating is sent, and one that fails gives the earlier mark back', async () => {
  const { sandbox } = await open();
  const rate = async (label: string) => {
    await press(label);
    await press('Confirmar nota');
  };
  const marked = (label: string) => screen.findByRole('radio', { name: label, checked: true });

  await rate('Bom');
  await marked('Bom');
  const [sent] = await sandbox.requests('Statement_ratePurchase');
  // The face labelled Bom stands for the level Excellent; the request carries the level, not the
  // label.
  expect(sent).toMatchObject({
    variables: { rating: { level: 'Excellent', source: 'MobileApp' } },
  });

  // Bom was accepted before, so it is the mark to fall back to. Ruim shows at once when it is
  // confirmed and has to give way again after the error.
  await sandbox.control('answer', { operation: 'Statement_ratePurchase', status: 500 });
  await rate('Ruim');
  await sees('Não foi possível enviar sua nota. Tente novamente.');
  await marked('Bom');
});

// Each row has a name, the changed parameters, the texts that must appear and those that must not.
// Two rows reach the same pending texts in different ways: one cuts the limit to 0 days, the other
// keeps 360 days and makes the purchase older than that. The last row gives the limit as text and
// still expects the invoice to be offered.
test.each<[string, Partial<PurchaseDetailParams>, string[], string[]]>([
  [
    'in time',
    {},
    ['Enviar receita', 'Enviar nota fiscal', 'Como foi o atendimento?'],
    ['Ver Receita'],
  ],
  [
    'too late',
    { sendInvoiceLimitDays: 0, isAllowedSendReceita: false },
    ['Nota fical pendente', 'Receita médica pendente'],
    ['Enviar receita', 'Enviar nota fiscal'],
  ],
  [
    'after the last day',
    changed({ purchaseDate: '2020-01-02T12:00:00.000Z' }),
    ['Nota fical pendente', 'Receita médica pendente'],
    ['Enviar receita', 'Enviar nota fiscal'],
  ],
  ['without invoices', { isAllowedSendInvoice: false }, ['Receita médica'], ['Nota fiscal']],
  [
    'for the incentive programme',
    { isFromSbe: true, sendInvoiceLimitDays: '360' },
    ['Enviar nota fiscal'],
    ['Vezizuder avovarav', 'Como foi o atendimento?'],
  ],
])('%s', async (_case, changes, shown, hidden) => {
  await open(changes);
  for (const text of shown) await sees(text);
  // queryByText doesn't wait. The expected texts are awaited first, because on a screen that is
  // still empty every absence would pass.
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('an invoice is typed, refused, mended and accepted; the purchase knows it at once', async () => {
  const { sandbox, place } = await open();
  await press('Enviar nota fiscal');
  await press('PREENCHER MANUALMENTE');
  const type = (key: string) =>
    fireEvent.changeText(screen.getByLabelText('Número do Danf-e'), key);

  // type looks the field up without waiting, so the form has to be there before the first call.
  await screen.findByLabelText('Número do Danf-e');
  // Has the 44 digits of an access key but isn't a valid one, so the field itself refuses it and
  // the button stays disabled.
  type('1'.repeat(44));
  // The field and a message show the same text.
  await screen.findAllByText('Número inválido');
  expect(screen.getByRole('button', { name: 'CONTINUAR' })).toBeDisabled();

  // This key is well formed and gets past the field, but the invoice is refused after CONTINUAR.
  // The next key has another CNPJ, with the check digit that goes with it.
  type(keyOf('16719767000105'));
  await press('CONTINUAR');
  await sees(/^Não foi possível validar a Nota Fiscal informada/);

  type(keyOf('65162565000110'));
  const failing = ['TIP_saveInvoiceData.status'];
  await sandbox.control('answer', { operation: 'TIP_saveInvoiceData', failing });
  await press('CONTINUAR');
  await sees('Ocorreu um erro ao enviar os dados da nota.');
  // Looked up once and pressed twice without a wait in between, like a double tap.
  const button = screen.getByText('CONTINUAR');
  fireEvent.press(button);
  fireEvent.press(button);
  await sees('Nota Fiscal enviada com sucesso!');
  // CONTINUAR was pressed four times: for the refused key, for the failing answer and twice at the
  // end. Three requests mean that one press sent nothing.
  expect(await sandbox.requests('TIP_saveInvoiceData')).toHaveLength(3);

  await press('OK, ENTENDI');
  await sees('Nota fiscal enviada');
  expect(place().name).toBe('extract/extract-detail');
});

test('an invoice is sent once, also if its form is left and opened again', async () => {
  const { sandbox, place } = await open();
  const fillIn = async () => {
    await press('PREENCHER MANUALMENTE');
    const field = await screen.findByLabelText('Número do Danf-e');
    fireEvent.changeText(field, keyOf('65162565000110'));
  };
  await press('Enviar nota fiscal');
  await fillIn();
  // Holds the answer back so that the form can be left while the request is under way. Without
  // waiting for asked, the test could go back before anything was sent.
  const held = await sandbox.hold({ operation: 'TIP_saveInvoiceData' });
  await press('CONTINUAR');
  await held.asked();
  goBack();
  await waitFor(() => expect(place().name).toBe('invoice/index'));
  await fillIn();
  // The form is new, but the same invoice is still being sent, so it can't be sent from here
  // either.
  expect(screen.getByRole('button', { name: 'CONTINUAR' })).toBeDisabled();

  await held.letGo();
  await sees('Nota Fiscal enviada com sucesso!');
  expect(place().name).toBe('invoice/overview');
  // The invoice counts as sent by now. This press leads on to the confirmation without another
  // request, as the count of 1 below shows.
  await press('CONTINUAR');
  await press('OK, ENTENDI');
  await sees('Nota fiscal enviada');
  expect(await sandbox.requests('TIP_saveInvoiceData')).toHaveLength(1);
});

test('a prescription that is chosen for the purchase closes no other screen', async () => {
  const { sandbox, place } = await open({ isFromSbe: true });
  await press('Enviar receita');
  await press('Receitas enviadas no Vezizuder Avovarav');
  const held = await sandbox.hold({ operation: 'Prescription_bindPrescription' });
  const [newest] = await screen.findAllByText('Avançar');
  if (newest) fireEvent.press(newest);
  await held.asked();
  // The user leaves before the answer is there. When it comes, the detail screen must show the
  // result and stay open; a step back on success would now close the wrong screen.
  goBack();
  await waitFor(() => expect(place().name).toBe('extract/extract-detail'));
  await held.letGo();
  await sees('Receita enviada');
  await sees('Receita enviada com sucesso!');
  expect(place().name).toBe('extract/extract-detail');
});

// The first card is asked for as it stands. The second, ending in 0299, was replaced, so the list
// is requested for the card ending in 0100.
test.each([
  ['of the dependent who made it', '6371000002010201', '6371000002010201'],
  [
    'of the signed-in person if its card was replaced since',
    '6371000002010299',
    '6371000002010100',
  ],
])('the sent prescriptions for a purchase are those %s', async (_, cardNumber, listed) => {
  const { sandbox } = await open({ isFromSbe: true, ...changed({ cardNumber }) });
  await press('Enviar receita');
  await press('Receitas enviadas no Vezizuder Avovarav');
  await screen.findAllByText('Avançar');
  const lists = await sandbox.requests('Prescription_prescriptionsByCard');
  // For arrays toMatchObject compares the length too, so a second list request would fail the
  // test.
  expect(lists).toMatchObject([{ variables: { cardNumber: listed } }]);
});

test('for the incentive programme the prescription is taken on the spot, and waits until it is sent', async () => {
  const { world, place } = await open({ isFromSbe: true });
  // Puts a file into the sandbox under the path of the upload, so that the path leads to a
  // document there although nothing is uploaded.
  jest.spyOn(cloudStorage, 'uploadFile').mockImplementation(async (path) => {
    world.files.set(path, { type: 'application/pdf', content: Buffer.from('%PDF') });
  });
  jest.spyOn(documentPicker, 'pick').mockImplementation(async () => {
    // The file gets an address from browserFiles; the size of 4 is the number of bytes in %PDF.
    const uri = browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf');
    return { uri, name: 'receita.pdf', size: 4 };
  });
  await press('Enviar receita');
  await press('Arquivo PDF');
  await sees('Receita 1');
  // Leaves before sending. Receita 1 must be there again afterwards without another pick.
  goBack();
  await press('Enviar receita');
  await sees('Receita 1');
  await press('Enviar');
  await press('Ir para receitas anexadas');
  await sees('Receita enviada');
  expect(place().name).toBe('extract/extract-detail');
  jest.restoreAllMocks();
});

/** Creates an access key for the pharmacy with this CNPJ. */
function keyOf(cnpj: string) {
  // Six digits, the 14 of the CNPJ and 23 more make 43, which leaves one place for the check
  // digit.
  const start = `352612${cnpj}65001000001234100004321`;
  // Tries 0 to 9 as the last digit and keeps the first key that isAccessKeyValid accepts, so the
  // check digit needn't be calculated here.
  const key = [...'0123456789'].map((digit) => start + digit).find(isAccessKeyValid);
  if (!key) throw new Error('No check digit fits');
  return key;
}
