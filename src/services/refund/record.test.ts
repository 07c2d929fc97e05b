/*
 * Runs the refund functions through the database service and checks what the next read gives back,
 * with the file upload replaced. Before each test the open request is removed and a new one of Ana
 * is begun, so a test starts from empty parts and has to save a purchase before it adds products.
 * A refused change shows as `false`, because the write catches what the change throws, while the
 * two photo uploads turn that `false` into a rejection.
 */
import { cloudStorage } from '@/platform/cloud-storage';
import type { RefundPrescription } from '@/records/refund';
import { RefundSchema, select } from '@/services/database';
import {
  addRefundProduct,
  beginTry,
  deleteCurrentRefund,
  deletePrescription,
  endTry,
  finishPrescriptions,
  formatCurrentRefund,
  getCurrentRefund,
  getUnsettledRefunds,
  removeRefundProduct,
  saveInvoiceData,
  saveMotive,
  savePaymentAccountInfo,
  savePrescriptionPhotoDetail,
  setRefundSent,
  startRefund,
  uploadInvoicePhoto,
  uploadPrescriptionRefund,
} from '.';

/**
 * The id is also used as the owner. Going on with a request depends on the owner and the
 * beneficiary's id, not on the card number.
 */
const ana = { name: 'ANA', id: '201011', cardNumber: '111' };
const miguel = { name: 'MIGUEL', id: '201021', cardNumber: '222' };

/** Begins a request of Ana, who is signed in. */
const start = (beneficiary = ana) => startRefund({ owner: ana.id, beneficiary });

/**
 * Has no products, total or `validated`, so that the tests can tell what the saves add or keep.
 */
const purchase = {
  status: 'EDIT',
  screen: 'new-establishment',
  info: { purchaseDate: '2026-12-30T03:00:00.000Z', couponNumber: 12, cnpj: '65162565000110' },
  establishment: {
    id: '3107',
    cnpj: '65162565000110',
    name: 'DROGARIA VIDA BOA',
    neighborhood: 'CENTRO',
    phone: '',
    state: { id: '25', name: 'São Paulo', abbrev: 'SP' },
    city: { id: '25007', name: 'Campinas' },
  },
};
/**
 * Entries are matched by id: adding this twice gives two packages of one product.
 */
const losartan = { id: '1', name: 'LOSAJARA', description: '50 mg', isGeneric: false };
const dipyrone = { id: '2', name: 'DIPIRELA', description: '1 g', isGeneric: true };

/**
 * Formatted as for the screens, so missing parts come back as empty values.
 */
const current = async () => formatCurrentRefund(await getCurrentRefund());
const products = async () => (await current()).invoiceData?.products ?? [];
const photos = async () => (await current()).prescriptionsPhoto?.prescriptions ?? [];

// Without the removal, `start` would go on with what Ana's last test left open. Requests noted as
// sent stay in the database as LEFT.
beforeEach(async () => {
  jest.spyOn(cloudStorage, 'uploadFile').mockResolvedValue();
  await deleteCurrentRefund();
  await start();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Ticks the products with these ids, as the form does. The save takes just the ids of ticked
 * products from the list, so the empty lists of the others don't free what another prescription
 * covers.
 */
const complete = async (prescription: RefundPrescription, ...ids: string[]) =>
  savePrescriptionPhotoDetail({
    prescription,
    data: {
      isCRM: true,
      isCRN: false,
      medicalAdviceNumber: '12345',
      prescriptionDate: new Date(2026, 11, 1),
      name: 'LIVIA SAMPAIO',
      uf: { id: '25', name: 'SP', description: 'São Paulo' },
      productList: (await products()).map((product) => ({
        ...product,
        prescriptionUUID: ids.includes(product.id ?? '') ? [prescription.uuid ?? ''] : [],
      })),
    },
  });

test('a request is gone on with by who has begun it, for the same person only', async () => {
  const reason = { id: '11', description: 'Sem cartão', status: 'DONE' };
  const account = { name: 'ANA', id: '8801' };
  await saveMotive(reason);
  const newCard = { ...ana, cardNumber: '333' };
  await startRefund({ owner: ana.id, beneficiary: newCard, paymentAccount: account });
  expect(await current()).toMatchObject({
    beneficiary: newCard,
    paymentAccount: account,
    motive: reason,
  });
  // A saved account has a status, and so wins over the one that `startRefund` proposes. The
  // account 8801 above had none and could still be replaced.
  await savePaymentAccountInfo({ name: 'ANA', id: '8802' });
  await startRefund({ owner: ana.id, beneficiary: ana, paymentAccount: account });
  expect((await current()).paymentAccount).toMatchObject({ id: '8802', status: 'DONE' });

  // The owner is still Ana, but another beneficiary is enough to begin anew.
  await start(miguel);
  expect(await current()).toMatchObject({ beneficiary: miguel, motive: {} });
  // Miguel has an account of his own, and signs in on the same phone.
  await saveMotive(reason);
  await startRefund({ owner: miguel.id, beneficiary: miguel });
  expect((await current()).motive).toEqual({});
});

// A row has the price and quantity, then the expected price and total. The total comes from the
// unrounded price and is rounded afterwards: 0.1 * 3 is 0.30000000000000004 and becomes 0.3. The
// double nearest to 1.115 is slightly below it, hence 1.11. Single precision would turn
// 1,234,567.89 into 1,234,567.875, so the last row needs amounts stored more exactly.
test.each([
  [[1.115, 1], 1.11, 1.11],
  [[12.34, 3], 12.34, 37.02],
  [[0.1, 3], 0.1, 0.3],
  [[1049.99, 10], 1049.99, 10_499.9],
  [[1_234_567.89, 10], 1_234_567.89, 12_345_678.9],
])('%p is kept in whole cents', async ([unitValue = 0, quantity = 0], unit, total) => {
  // Products can't be added before the purchase is known: `withProducts` would throw.
  await saveInvoiceData(purchase);
  await addRefundProduct({ ...losartan, quantity, unitValue });
  expect((await products())[0]).toMatchObject({ unitValue: unit, totalValue: total });
  expect((await current()).invoiceData?.info.totalRefundValue).toBe(total);
});

test('saves that overlap lose nothing, and an edited purchase keeps its products', async () => {
  await saveInvoiceData(purchase);
  // If a save wrote back products that it had read before the other one finished, one of the two
  // would be missing below.
  const written = await Promise.all([
    addRefundProduct({ ...losartan, quantity: 1, unitValue: 10 }),
    addRefundProduct({ ...dipyrone, quantity: 2, unitValue: 5.5 }),
    saveMotive({ id: '11', description: 'Sem cartão', status: 'DONE' }),
    savePaymentAccountInfo({ name: 'ANA', bank: { code: '341', name: 'Banco' } }),
  ]);
  expect(written).toEqual([true, true, true, true]);
  // This purchase has no products, so they and the total of 10 + 2 * 5.5 = 21 must come from the
  // record.
  await saveInvoiceData({ ...purchase, info: { ...purchase.info, couponNumber: 13 } });

  const { invoiceData, motive, paymentAccount } = await current();
  expect(invoiceData?.info).toEqual({
    purchaseDate: '2026-12-30T03:00:00.000Z',
    couponNumber: 13,
    cnpj: '65162565000110',
    totalRefundValue: 21,
  });
  // The order also shows that the overlapping saves ran in the order of their calls.
  expect(invoiceData?.products.map(({ name }) => name)).toEqual(['LOSAJARA', 'DIPIRELA']);
  expect(invoiceData?.establishment.validated).toBe(true);
  expect([motive?.id, paymentAccount?.bank?.code]).toEqual(['11', '341']);
});

test('prescriptions cover whole products, free them again, and open the step without the last', async () => {
  await saveInvoiceData(purchase);
  await addRefundProduct({ ...losartan, quantity: 1, unitValue: 10 });
  await addRefundProduct({ ...losartan, quantity: 2, unitValue: 9 });
  await addRefundProduct({ ...dipyrone, quantity: 1, unitValue: 5 });

  const first = await uploadPrescriptionRefund('file:///a.jpg');
  const second = await uploadPrescriptionRefund('file:///b.pdf');
  // Both prescriptions still have the status EDIT from their upload.
  expect(await finishPrescriptions()).toBe(false);
  // The prescription covers both entries of the product, although only one was ticked.
  await complete(first, '1');
  // The tick on the first product has no effect, as both its entries already have a prescription.
  // This one gets the other product alone.
  await complete(second, '1', '2');
  const covered = (await photos()).map((photo) => photo.products?.map(({ quantity }) => quantity));
  expect(covered).toEqual([[1, 2], [1]]);
  expect(await finishPrescriptions()).toBe(true);

  // Another package has the prescription of the first one, so the step stays done.
  await addRefundProduct({ ...losartan, quantity: 3, unitValue: 1 });
  expect((await current()).prescriptionsPhoto?.status).toBe('DONE');

  // The second of three equal entries is removed, also from the prescriptions.
  const [, pressed] = await products();
  // The place decides between entries with the same id. Here it picks the one with quantity 2.
  if (pressed) await removeRefundProduct(pressed, 1);
  expect((await photos())[0]?.products).toMatchObject([{ quantity: 1 }, { quantity: 3 }]);
  // 10 + 5 + 3 are left, without the 2 * 9 of the removed entry.
  expect((await current()).invoiceData?.info.totalRefundValue).toBe(18);

  await deletePrescription(first.uuid ?? '');
  expect((await products()).map(({ prescriptionUUID }) => prescriptionUUID)).toEqual([
    [],
    [second.uuid],
    [],
  ]);
  // The second prescription is complete and still covers a product. Products without a
  // prescription don't open the step by themselves.
  expect((await current()).prescriptionsPhoto?.status).toBe('DONE');
  await deletePrescription(second.uuid ?? '');
  expect((await current()).prescriptionsPhoto).toMatchObject({ status: 'EDIT', prescriptions: [] });
  // The record no longer has this uuid, so the save is refused instead of bringing the
  // prescription back.
  expect(await complete(second, '1')).toBe(false);
});

test('an upload that ends after its request was left is in no other one', async () => {
  // Not awaited: both note the uuid of Ana's request before uploading, and compare it with the
  // current one when they save.
  const uploads = [uploadInvoicePhoto('/nota.png'), uploadPrescriptionRefund('/receita.png')];
  // Attached before the request is replaced, so that no rejection comes while nothing handles it.
  const failures = uploads.map((upload) => expect(upload).rejects.toThrow());
  await start(miguel);
  await Promise.all(failures);
  const { invoicePhoto } = await current();
  expect([invoicePhoto, await photos()]).toEqual([{}, []]);
});

test('a request that may have been accepted changes no more, and is not lost when it is left', async () => {
  const { uuid = '' } = await current();
  const reason = { id: '11', description: 'Sem cartão', status: 'DONE' };
  const sentAt = Date.now();
  expect(await beginTry(uuid, sentAt)).toBe(true);
  expect(await saveMotive(reason)).toBe(false);
  // The upload itself succeeds, but the locked record refuses the photo.
  await expect(uploadInvoicePhoto('/nota.png')).rejects.toThrow();
  // An earlier try has ended. The request is still locked, because it was sent again since.
  await endTry(uuid, sentAt - 1);
  expect(await saveMotive(reason)).toBe(false);
  // The time is that of the latest try, so the lock is removed.
  await endTry(uuid, sentAt);
  expect(await saveMotive(reason)).toBe(true);

  await beginTry(uuid, sentAt);
  await start(miguel);
  // Ana owns both requests, also the new one for Miguel. That one was never sent and is not in her
  // list either.
  expect(await getUnsettledRefunds(miguel.id)).toEqual([]);
  expect(await getUnsettledRefunds(ana.id)).toMatchObject([{ uuid, motive: reason }]);
  // The gateway doesn't have it, and the user has given it up.
  await endTry(uuid, sentAt);
  expect(await getUnsettledRefunds(ana.id)).toEqual([]);
  // Ending the try deleted the record, as it was already LEFT. A new try finds nothing to send.
  expect(await beginTry(uuid, sentAt)).toBe(false);
});

// The addresses of the pictures are sent after the request itself.
test.each([
  ['CREATING', 2],
  ['SENT', 0],
])(
  'when the person leaves, a sent request with the status %s keeps %i pictures and no bank account',
  async (status, pictures) => {
    await uploadInvoicePhoto('/nota.png');
    await uploadPrescriptionRefund('/receita.png');
    await savePaymentAccountInfo({ name: 'ANA', account: '118230' });
    const { uuid = '' } = await current();
    // Without a noted try, leaving would delete the request that still has the status CREATING.
    await beginTry(uuid, Date.now());
    await setRefundSent(status, uuid);
    await deleteCurrentRefund();
    const [stored] = (await select(RefundSchema, 'uuid = $0', uuid)) ?? [];
    expect(stored).toMatchObject({ beneficiary: ana, paymentAccount: null });
    // Counts addresses that are strings, so parts set to null add nothing. The two are the receipt
    // and the prescription.
    expect(JSON.stringify(stored).match(/"bucketUrl":"/g) ?? []).toHaveLength(pictures);
  },
);

test('a corrected purchase opens its prescriptions again, so that no medicine is without its own', async () => {
  // Midnight in local time, like the prescription's date in `complete`, so that the limit in days
  // is met exactly.
  const dated = (day: string) => ({
    ...purchase,
    status: 'DONE',
    info: { ...purchase.info, purchaseDate: new Date(`${day}T00:00:00`).toISOString() },
  });
  // The status of the step comes first, then those of its prescriptions.
  const statuses = async () => {
    const { prescriptionsPhoto } = await current();
    return [prescriptionsPhoto?.status, ...(await photos()).map(({ status }) => status)];
  };
  await saveInvoiceData(dated('2026-12-30'));
  await addRefundProduct({ ...losartan, quantity: 1, unitValue: 10 });
  await addRefundProduct({ ...dipyrone, quantity: 1, unitValue: 5 });
  const prescription = await uploadPrescriptionRefund('/receita.png');
  await complete(prescription, '1', '2');
  await finishPrescriptions();

  // The price of one of two medicines is corrected, then that of the only one.
  const correct = async (product: typeof losartan) => {
    // Just the id and the place matter for the removal. Each corrected product is first in the
    // list at that moment, as the one added again goes to the end.
    await removeRefundProduct({ ...product, prescriptionUUID: [] }, 0);
    const afterRemoval = await statuses();
    await addRefundProduct({ ...product, quantity: 1, unitValue: 11 });
    return [afterRemoval, await statuses()];
  };
  // The prescription keeps the other product and stays done. The product added again has no
  // prescription, which opens the step alone.
  expect(await correct(losartan)).toEqual([
    ['DONE', 'DONE'],
    ['EDIT', 'DONE'],
  ]);
  await finishPrescriptions();
  // Now the prescription loses its last product, so it is open too. Adding the product again
  // doesn't cover it.
  expect(await correct(dipyrone)).toEqual([
    ['EDIT', 'EDIT'],
    ['EDIT', 'EDIT'],
  ]);
  await complete(prescription, '1', '2');
  await finishPrescriptions();

  // The prescription is of 1 December 2026.
  await saveInvoiceData(dated('2027-12-01'), 365);
  expect(await statuses()).toEqual(['DONE', 'DONE']);
  // 365 days after 1 December 2026 is 1 December 2027. That day is still accepted, the next is
  // not.
  await saveInvoiceData(dated('2027-12-02'), 365);
  expect(await statuses()).toEqual(['EDIT', 'EDIT']);
});

test('a receipt without a number keeps its prescriptions', async () => {
  await saveInvoiceData({ ...purchase, info: { ...purchase.info, couponNumber: 0 } });
  // Formatting gives an empty text for 0, so the record itself is read below.
  expect((await current()).invoiceData?.info.couponNumber).toBe('');
  await uploadPrescriptionRefund('/receita.png');
  const [stored] = (await select(RefundSchema, 'status = $0', 'CREATING')) ?? [];
  expect(stored?.invoiceData?.info?.couponNumber).toBe(0);
});

test('a purchase without its pharmacy is not kept', async () => {
  expect(await saveInvoiceData({ ...purchase, establishment: null })).toBe(false);
  // The refused save left no purchase to which a product could be added.
  expect(await addRefundProduct({ ...losartan, quantity: 1, unitValue: 1 })).toBe(false);
});
