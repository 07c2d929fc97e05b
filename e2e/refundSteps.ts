import type { AppPage } from './AppPage';
import type { SandboxControl } from './SandboxControl';

// Functions that fill in a refund request step by step.

/** The QR code on a receipt of a pharmacy that the gateway knows. */
const receiptCode =
  'https://nfce.example/qrcode?p=35261265162565000110650010000012341000043210|2|1|1|AB';

/** Opens the list of refund requests from the home. */
export async function openRefunds(app: AppPage): Promise<void> {
  await app.press('Ver benefícios.');
  await app.press('Reembolso');
}

/** Starts a new request from the list. If `person` is given, chooses this member of the family. */
export async function startRefund(app: AppPage, person?: RegExp): Promise<void> {
  await app.press('pedir reembolso');
  if (person) await app.press(person);
  await app.press('Li e concordo');
}

/** Fills in the first two steps. */
export async function giveReasonAndReceipt(app: AppPage, sandbox: SandboxControl): Promise<void> {
  await app.press('Motivos');
  await app.press('Estava sem o cartão');
  await sandbox.control('device', { picture });
  await app.press('Fotos cupom fiscal');
  await app.press('Imagem da Galeria');
  await app.sees('Anexado');
}

/** Fills in the third step up to its list of products. */
export async function readReceipt(app: AppPage, sandbox: SandboxControl): Promise<void> {
  await sandbox.control('device', { code: receiptCode });
  await app.press('Dados da farmácia e produtos');
  await app.press('Ok, vamos lá');
  await app.sees('Agora preciso que você me diga a data e o número do seu cupom');
  await app.fill('Data da Compra', dayBefore(2));
  await app.fill('Número do Cupom', '000.000.012');
  await app.press('Continuar');
  await app.sees('Drogaria Vida Boa');
  await app.press('Continuar');
}

/** Adds a product. `name` is the search's suggestion, and `price` is in cents. */
export async function addProduct(app: AppPage, name: string, price: string): Promise<void> {
  await app.press('Adicionar produto');
  await app.fill('Buscar medicamento', name);
  await app.press(name);
  await app.press(new RegExp(`^Produto ${name}`, 'i'));
  await app.fill('Digite o valor unitário pago', price);
  await app.press('Adicionar Produto');
  await app.sees(/^Precisamos ver quais os produtos/);
}

/** Goes from the list of products back to the steps. */
export async function closePurchase(app: AppPage): Promise<void> {
  await app.press('Continuar');
  await app.sees('Confira as informações e se estiver tudo certo, basta continuar');
  await app.press('Continuar');
  await app.sees('Pedir reembolso');
}

/** Fills in the data of a new prescription, and chooses its products by their positions. */
export async function describePrescription(app: AppPage, ...places: number[]): Promise<void> {
  await app.sees('Preciso de mais informações');
  await app.fill('Digite uma UF', 'São');
  await app.press(/^Digite um Estado/);
  await app.fill('Número do conselho', '12345');
  await app.fill('Data da receita', dayBefore(20));
  for (const place of places) {
    await app.page.getByRole('checkbox', { name: 'habilitar item' }).nth(place).click();
  }
  await app.press('Continuar');
}

/** Fills in a whole request with one product and one prescription, so that it can be sent. */
export async function fillIn(app: AppPage, sandbox: SandboxControl): Promise<void> {
  await giveReasonAndReceipt(app, sandbox);
  await fillInPurchase(app, sandbox);
}

/** Fills in the last two steps. */
export async function fillInPurchase(app: AppPage, sandbox: SandboxControl): Promise<void> {
  await readReceipt(app, sandbox);
  await addProduct(app, 'Dipirela', '875');
  await closePurchase(app);
  await app.press('Fotos da receita');
  await app.press('Imagem da Galeria');
  await describePrescription(app, 0);
  await app.sees('Receitas prontas para enviar');
  await app.press('Continuar');
  await app.sees('Fotos receita');
}

/** The date of some days ago, as DD/MM/YYYY. */
export const dayBefore = (days: number): string =>
  new Date(Date.now() - days * 24 * 60 * 60 * 1000).toLocaleDateString('pt-BR', {
    timeZone: 'America/Sao_Paulo',
  });

const picture =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
