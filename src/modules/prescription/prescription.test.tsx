import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { cloudStorage } from '@/platform/cloud-storage';
import { documentPicker } from '@/platform/document-picker';
import { browserFiles } from '@/platform/files/browserFiles';
import type { CurrentSale } from '@/records/purchase';
import { findWaiting, PrescriptionStore } from '@/services/prescriptions';
import { setItem } from '@/services/storage';
import { hasPrescription } from '../../../sandbox/business/prescriptions';
import { renderSignedIn } from '../../../test/renderSignedIn';

const saleData = {
  cardNumber: '6371000002010201',
  purchaseCode: '90012',
  sequenceCode: '7',
  purchaseDate: '2027-01-05T18:30:00.000Z',
};
const purchase = { authorization: 90012, sequence: 7 };

const open = async (
  login: string,
  name: 'prescription/index' | 'prescription/send' = 'prescription/index',
) => {
  const app = await renderSignedIn(login, {
    name: 'prescription',
    params: { screen: name, params: { saleData } },
  });
  jest.spyOn(cloudStorage, 'uploadFile').mockImplementation(async (path) => {
    app.world.files.set(path, { type: 'application/pdf', content: Buffer.from('%PDF') });
  });
  jest.spyOn(documentPicker, 'pick').mockImplementation(async () => {
    const uri = browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf');
    return { uri, copyUri: uri, name: 'receita.pdf', size: 4 };
  });
  return app;
};
/** Waits for a button of this name and presses it. If lower screens have one, too, it takes the top one. */
const press = async (name: string) => {
  const button = { name, disabled: false };
  const found = await screen.findAllByRole('button', button);
  for (const button of found.slice(-1)) fireEvent.press(button);
};

afterEach(() => jest.restoreAllMocks());

test("a purchase's prescription waits until it is bound, and is uploaded once", async () => {
  const { sandbox, world } = await open('529.982.247-25');
  await press('Anequiçar receita');
  await press('Entendi');
  // The app doesn't ask for the person, because the purchase already belongs to one.
  await press('Arquivo PDF');
  await screen.findByText('Receita 1');
  await sandbox.control('answer', { operation: 'Prescription_bindPrescription', status: 500 });
  await press('Enviar');
  await screen.findByText('Erro ao associar a imagem a receita');
  expect(hasPrescription(world, purchase)).toBe(false);

  await press('Voltar');
  await press('Continuar');
  await press('Enviar');
  await screen.findByText('Receita enviada com sucesso!');
  expect(hasPrescription(world, purchase)).toBe(true);
  expect(await sandbox.requests('Prescription_addPrescription')).toMatchObject([
    { variables: { uploadInfo: { cardNumber: saleData.cardNumber } } },
  ]);

  await press('Ir para receitas anexadas');
  await screen.findByText('MIGUEL MOREIRA PRADO');
  expect(screen.queryByText('Continuar')).toBeNull();
});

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
    new PrescriptionStore().saveNewPicture(picture(), sale, undefined, '52998224725');
  await keep(saleData);
  await keep({ ...saleData, purchaseCode: '90013' });
  const { world } = await open('529.982.247-25', 'prescription/send');

  await screen.findByText(/^Receita \d+$/);
  expect(screen.getAllByText(/^Receita \d+$/)).toHaveLength(1);
  await press('Enviar');
  await screen.findByText('Receita enviada com sucesso!');
  expect(hasPrescription(world, purchase)).toBe(true);
});

test('a picture is checked before it is sent if the app was closed during its first check', async () => {
  const picture = browserFiles.toAddress(new Blob(['%PDF']), 'receita.pdf');
  await new PrescriptionStore().saveNewPicture(picture, saleData, {}, '52998224725');
  const { sandbox } = await open('529.982.247-25', 'prescription/send');
  await press('Enviar');
  await screen.findByText('Receita enviada com sucesso!');
  const checks = await sandbox.requests('PrescriptionProcessor_validatePrescritionAI');
  expect(checks).toHaveLength(1);
});

test('an ended session asks for a new sign-in and keeps the prescription to be sent later', async () => {
  const { sandbox, place } = await open('529.982.247-25');
  await press('Anequiçar receita');
  await press('Entendi');
  await press('Arquivo PDF');
  await screen.findByText(/^Receita \d+$/);
  await sandbox.control('answer', { operation: 'Prescription_addPrescription', status: 401 });
  await setItem('token', `e30.${btoa(JSON.stringify({ exp: 1 }))}.e30`);
  await press('Enviar');
  await waitFor(() => expect(place().name).toBe('tokenExpired'));
  expect(await findWaiting('52998224725', saleData)).toHaveLength(1);
});
