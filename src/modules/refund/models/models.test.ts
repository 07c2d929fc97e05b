/*
 * Checks the functions that convert between the stored refund, the typed forms and the gateway's
 * data, without rendering a screen or calling the gateway. `refund` and `account` are shared by
 * several tests, which spread them into changed copies and never edit them in place. Tests whose
 * result depends on the current time freeze the clock and release it at their end.
 */
import type { CurrentRefund, RefundProduct } from '@/records/refund';
import { formatCurrentRefund } from '@/services/refund';
import {
  paymentAccountParse,
  updatePaymentAccountParse,
  validateBankInformation,
} from './bankAccount';
import { configSteps } from './configSteps';
import { couponDateValidation } from './couponChecks';
import {
  type FoundEstablishment,
  parseNewEstablishmentToRecord,
} from './parseNewEstablishmentToRecord';
import { prepareObjectToAskRefund } from './prepareObjectToAskRefund';
import { formatCompleteRefund, formatRefundProducts, formatRefunds } from './requests';

/**
 * Without further arguments `prescriptionUUID` is empty, which `prepareObjectToAskRefund` takes as
 * covered by no prescription. The total fits the rest: 2 × 12.34 = 24.68.
 */
const product = (id: string, ...prescriptionUUID: string[]): RefundProduct => ({
  id,
  prescriptionUUID,
  name: `P${id}`,
  description: 'c/30',
  quantity: 2,
  unitValue: 12.34,
  totalValue: 24.68,
});
/**
 * What `product(id)` becomes in a request: name and description are joined, as in "P1 c/30", and
 * `prescriptionUUID` is gone.
 */
const sent = (id: string) => ({
  id,
  name: `P${id} c/30`,
  quantity: 2,
  unitValue: 12.34,
  totalValue: 24.68,
});

/**
 * Prescription `a` covers product 1, `b` has neither products nor a prescriber, and products 2 and
 * 3 belong to none. One request thus shows a covered product, an empty prescription and the group
 * of uncovered products.
 */
const refund: CurrentRefund = {
  uuid: 'r',
  source: 'MOBILE_APP',
  beneficiary: { id: '201021', name: 'MIGUEL', cardNumber: '222' },
  motive: { id: '11', description: 'Sem cartão', status: 'DONE' },
  invoicePhoto: { status: 'DONE', bucketUrl: 'https://files/cupom' },
  invoiceData: {
    status: 'DONE',
    screen: null,
    info: { purchaseDate: '2026-12-30T03:00:00.000Z', couponNumber: 123, cnpj: '65162565000110' },
    establishment: {
      id: null,
      cnpj: '65.162.565/0001-10',
      name: 'VIDA BOA',
      neighborhood: 'CENTRO',
      phone: '',
      validated: true,
      city: { id: '25007', name: 'Campinas' },
    },
    products: [product('1', 'a'), product('2'), product('3')],
  },
  prescriptionsPhoto: {
    status: 'DONE',
    prescriptions: [
      {
        uuid: 'a',
        status: 'DONE',
        products: [product('1', 'a')],
        prescriber: {
          prescriptionDate: '2026-12-01T03:00:00.000Z',
          enrollment: '12345',
          state: { id: '25', name: 'São Paulo', abbrev: 'SP' },
          name: 'LIVIA',
          concil: 'CRO',
        },
      },
      { uuid: 'b', status: 'DONE', products: [] },
    ],
  },
};
/**
 * The order differs from that of the prescriptions, so the right ids can only come from matching
 * `target`: `a` gets 92 and `b` gets 93.
 */
const documents = [
  { target: 'b', id: '93' },
  { target: 'RECEIPT', id: '91' },
  { target: 'a', id: '92' },
];

test('the request holds each prescription with its document, and the uncovered products last', () => {
  // `requestTimestamp` is read from the clock, so the clock has to stand still for an exact
  // comparison.
  jest.useFakeTimers({ now: new Date('2027-01-01T12:00:00Z') });
  const prescriber = { enrollment: '12345', stateAbbrev: 'SP', council: 'CRO', name: 'LIVIA' };
  // The trip through JSON drops keys whose value is undefined. For `b` this removes `date` and
  // leaves `prescriber` as `{}`, though the function sets its four keys.
  expect(JSON.parse(JSON.stringify(prepareObjectToAskRefund(refund, documents)))).toEqual({
    paymentAccount: null,
    beneficiary: '201021',
    establishment: {
      id: null,
      name: 'VIDA BOA',
      neighborhood: 'CENTRO',
      phone: '',
      validated: true,
      document: '65.162.565/0001-10',
      city: '25007',
    },
    prescriptions: [
      {
        date: '2026-12-01T03:00:00.000Z',
        products: [sent('1')],
        hasPrescription: true,
        prescriber,
        document: '92',
      },
      { products: [], hasPrescription: false, prescriber: {}, document: '93' },
      { products: [sent('2'), sent('3')], hasPrescription: false },
    ],
    receipt: { entry: '123', document: '91' },
    requestTimestamp: '2027-01-01T12:00:00.000Z',
    purchaseDate: '2026-12-30T03:00:00.000Z',
    source: 'MOBILE_APP',
    reason: '11',
  });
  // Later tests would otherwise run with the frozen clock.
  jest.useRealTimers();
});

const account = {
  name: 'ANA',
  document: '529.982.247-25',
  bank: { code: '341', name: 'Banco' },
  agency: '429',
  agencyDigit: '3',
  account: '118230',
  accountDigit: null,
};

test('a bank account goes out the same way with a request and by itself', () => {
  const { paymentAccount } = prepareObjectToAskRefund(
    { ...refund, paymentAccount: account },
    documents,
  );
  // Both paths build the account with `toAccount`; the update adds only `id` and, from
  // `profile.id`, `beneficiary`.
  const { bankAccount } = updatePaymentAccountParse({ profile: { id: '201011' } }, account, '8801');
  expect(paymentAccount).toEqual({
    document: { code: '529.982.247-25', type: 'CPF' },
    name: 'ANA',
    bankCode: '341',
    agency: { code: '429', digit: '3' },
    account: { code: '118230', digit: null, type: 'CHECKING_ACCOUNT' },
  });
  // Compares with the result of the other path instead of a second literal, so a change to one
  // path alone fails here.
  expect(bankAccount).toEqual({ ...paymentAccount, id: '8801', beneficiary: '201011' });
  expect(paymentAccountParse(null)).toBeNull();
  // The CPF is present but its last digit is wrong, so it gives one message and not the one for a
  // missing CPF. The messages keep the order of the checks, which puts the account last.
  expect(validateBankInformation({ ...account, document: '529.982.247-26', account: '' })).toEqual({
    error: true,
    messages: [
      'Digite um CPF válido é obrigatório para prosseguir.',
      'Digite uma conta é obrigatório para prosseguir.',
    ],
  });
});

// Days are read as local midnight, and the limit is 365 days before now: 01/01/2026 at 23:30. The
// midnight of 02/01/2026 lies after it and passes, that of 01/01/2026 lies before it and fails.
// Today's midnight is already past, tomorrow's is not. The last three rows are rejected as no
// readable day; 31/02 must not roll over into March, which would pass.
test.each([
  ['31/12/2026', true],
  ['01/01/2027', true],
  ['02/01/2027', false],
  ['02/01/2026', true],
  ['01/01/2026', false],
  ['31/02/2026', false],
  ['1/12/2026', false],
  ['', false],
])('on the evening of 01/01/2027 a purchase of %s can be refunded: %s', (day, isAccepted) => {
  // Built from local parts, so that it is the evening of 1 January in whatever time zone the test
  // runs.
  jest.useFakeTimers({ now: new Date(2027, 0, 1, 23, 30) });
  expect(couponDateValidation(day)).toBe(isAccepted);
  jest.useRealTimers();
});

test('each step waits for the one before, and is done with the status "DONE" alone', () => {
  const actions = {
    motive: jest.fn(),
    invoicePhoto: jest.fn(),
    invoiceData: jest.fn(),
    prescriptionsPhoto: jest.fn(),
  };
  // Shortens each step to its label, with " +" if it is enabled, so one list shows both the
  // progress and whose turn it is.
  const lines = (one: Partial<CurrentRefund>) =>
    configSteps(one, actions).map(({ label, enabled }) => `${label}${enabled ? ' +' : ''}`);

  // With nothing done, only the first step has its turn, as it has none before it.
  expect(lines(formatCurrentRefund({}))).toEqual([
    'Motivos +',
    'Fotos cupom fiscal',
    'Dados da farmácia e produtos',
    'Fotos da receita',
  ]);
  // Step 3 opens again because its status is not "DONE" while that of step 2 is. Step 4 stays
  // done, since completion looks only at a step's own status.
  const isOpenAgain = { ...refund, invoiceData: { ...refund.invoiceData, status: 'EDIT' } };
  expect(lines(isOpenAgain)).toEqual([
    'Sem cartão',
    'Anexado',
    'Dados da farmácia e produtos +',
    'Anexado',
  ]);
  expect(lines(refund)).toEqual(['Sem cartão', 'Anexado', 'VIDA BOA', 'Anexado']);
});

const found: FoundEstablishment = {
  id: '3107',
  name: 'DROGARIA VIDA BOA',
  neighborhood: 'CENTRO',
  phone: null,
  validated: true,
  document: { code: '65162565000110' },
  city: {
    id: '25007',
    name: 'Campinas',
    stateAbbrev: 'SP',
    state: { id: '25', abbrev: 'SP', name: 'São Paulo' },
  },
};

test('a purchase is made of what was typed, and of the pharmacy that was found', () => {
  // The leading zeros of the coupon number are lost when it becomes a number: "0012" is stored as
  // 12.
  const typed = { cnpj: '65162565000110', couponDate: '30/12/2026', couponNumber: '0012' };
  const { info, establishment } = parseNewEstablishmentToRecord(typed, found);
  // The stored text is local midnight in UTC and so varies with the time zone, which is why it is
  // computed here.
  expect(info?.purchaseDate).toBe(new Date(2026, 11, 30).toISOString());
  expect(info?.couponNumber).toBe(12);
  expect(establishment).toEqual({
    id: '3107',
    cnpj: '65162565000110',
    name: 'DROGARIA VIDA BOA',
    neighborhood: 'CENTRO',
    phone: '',
    state: { id: '25', name: 'São Paulo', abbrev: 'SP' },
    city: { id: '25007', name: 'Campinas' },
  });
  // An empty coupon number has to stay empty; `Number('')` would turn it into 0.
  const read = parseNewEstablishmentToRecord({ ...typed, couponDate: '', couponNumber: '' }, found);
  expect(read.info).toMatchObject({ purchaseDate: '', couponNumber: '' });
  // No pharmacy is passed with these values, so name and neighborhood come from the typed text
  // alone, trimmed.
  const unknown = { ...typed, name: ' Botica da Ilha ', neighborhood: 'Pontal ' };
  expect(parseNewEstablishmentToRecord(unknown).establishment).toMatchObject({
    name: 'Botica da Ilha',
    neighborhood: 'Pontal',
  });
});

/**
 * `status` is the same in each summary, so the different statuses in the list can only come from
 * `validation`.
 */
const summary = (id: string, requestTimestamp: string, validation: string) => ({
  id,
  status: 'VALIDATED',
  validation,
  slaColor: null,
  source: null,
  analist: null,
  analysisTimestamp: null,
  establishment: null,
  receiptNumber: '1',
  purchaseTimestamp: null,
  requestTimestamp,
  processingTimestamp: null,
  expectedPaymentTimestamp: null,
  deadline: null,
  totalValue: 10,
  refundValue: null,
});

test('requests are listed newest first; an unknown validation has no status', () => {
  // Requests 1 and 3 have the same time, and the stable sort keeps them in the given order behind
  // request 2. The null entry is dropped.
  const listed = formatRefunds([
    summary('1', '2026-12-01T12:00:00.000Z', 'DISAPPROVED'),
    summary('2', '2026-12-03T12:00:00.000Z', 'PARTIALLY_APPROVED'),
    null,
    summary('3', '2026-12-01T12:00:00.000Z', 'LOST'),
  ]);
  expect(
    listed.map(({ processNumber, status, isRejected }) => [processNumber, status, isRejected]),
  ).toEqual([
    ['2', 'partial_done', false],
    ['1', 'deny', true],
    ['3', undefined, false],
  ]);
});

test('a request shows its products by name, with the reasons of all in one list', () => {
  const reason = { id: '31', description: 'Ilegível', alias: null, rule: null, reasonType: null };
  const item = (id: string, reasons: (typeof reason)[] | null) => ({
    id: `i${id}`,
    product: { id },
    valid: true,
    quantity: 1,
    unitValue: 5,
    total: 5,
    reasons,
    refundValue: null,
    quantityAllowed: null,
    details: null,
    status: null,
    subsidized: null,
  });
  const prescription = { id: 'p', issuedAt: null, prescriber: null };
  const request = {
    ...summary('1', '2026-12-01T12:00:00.000Z', 'DISAPPROVED'),
    beneficiary: null,
    establishment: null,
    paymentDate: null,
    prescriptions: [
      { ...prescription, items: [item('1', [reason]), item('2', null)] },
      { ...prescription, items: null },
      { ...prescription, items: [item('3', [reason])] },
    ],
    receiptFile: null,
    notes: null,
    error: null,
    warning: null,
    validationDeadline: null,
    processingDeadline: null,
    requestMotive: null,
    requestMotiveCancel: null,
  };
  const complete = formatCompleteRefund(request);
  expect(complete.isCanceled).toBe(false);
  // Cancelling is read from `status`, while `validation` is still "DISAPPROVED" here.
  expect(formatCompleteRefund({ ...request, status: 'CANCELED' }).isCanceled).toBe(true);
  // Items 1 and 3 carry the same reason and it counts twice, as duplicates are kept. The null
  // reasons and null items add nothing.
  expect(complete.rejectReasons).toHaveLength(2);
  expect([complete.refundValue, complete.expectedPaymentDate]).toEqual([0, '']);
  const node = {
    id: '2',
    name: 'DIPIRELA',
    description: '1 g',
    isGeneric: true,
    industry: null,
    ean: null,
  };
  // The catalogue answers for product 2 alone; the others keep their place without a name.
  const named = formatRefundProducts(complete.products, { edges: [{ node }] });
  expect(named.map(({ id, name }) => [id, name])).toEqual([
    ['1', undefined],
    ['2', 'DIPIRELA'],
    ['3', undefined],
  ]);
});
