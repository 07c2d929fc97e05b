/*
 * Takes the app's refund service through one request from start to finish, while two spies stand
 * in for the cloud storage. An upload puts an entry into `world.files`, and the download address
 * leads to the same path at the sandbox's origin. Most calls don't say which refund they mean, so
 * their order counts and each one is awaited before the next.
 */
import { cloudStorage } from '@/platform/cloud-storage';
import {
  addRefundProduct,
  deleteCurrentRefund,
  finishPrescriptions,
  saveInvoiceData,
  saveMotive,
  savePrescriptionPhotoDetail,
  startRefund,
  uploadInvoicePhoto,
  uploadPrescriptionRefund,
} from '@/services/refund';
import { catalogue } from '../sandbox/business/products/data';
import type { World } from '../sandbox/world';

type Beneficiary = { name: string; id: string; cardNumber: string };

/** Fills in a whole refund request on the phone. Its documents are in the sandbox's cloud storage. */
export async function fillRefund(
  world: Pick<World, 'files' | 'origin'>,
  owner: string,
  beneficiary: Beneficiary,
) {
  // The spy looks only at the destination path, so the content of the local picture never reaches
  // `world.files`.
  jest.spyOn(cloudStorage, 'uploadFile').mockImplementation(async (path) => {
    world.files.set(path, { type: 'image/png', content: Buffer.from('') });
  });
  // The encoding also covers slashes: the path `/a/b.png` becomes `/storage%2Fa%2Fb.png`, a single
  // segment of the address.
  jest
    .spyOn(cloudStorage, 'getDownloadUrl')
    .mockImplementation(async (path) => `${world.origin}/storage${encodeURIComponent(path)}`);

  // Removes what an earlier call may have left, so that the new request starts from nothing.
  await deleteCurrentRefund();
  await startRefund({ owner, beneficiary });
  await saveMotive({ id: '13', description: 'Estava sem o cartão', status: 'DONE' });
  await uploadInvoicePhoto('/nota.png');
  await saveInvoiceData({
    status: 'DONE',
    info: {
      purchaseDate: new Date(Date.now() - 48 * 60 * 60 * 1000).toISOString(),
      couponNumber: 12,
      cnpj: '65162565000110',
    },
    establishment: {
      id: '3107',
      cnpj: '65162565000110',
      name: 'DROGARIA VIDA BOA',
      neighborhood: 'CENTRO',
      state: { id: '25', name: 'São Paulo', abbrev: 'SP' },
      city: { id: '25007', name: 'Campinas' },
    },
  });
  // The id comes from the sandbox's own catalogue. The invoice and the prescription both use this
  // product, which lets them match.
  const product = { id: catalogue[0]?.product.id, name: 'DIPIRELA' };
  await addRefundProduct({ ...product, quantity: 1, unitValue: 8.75 });

  // This has to come before the details, because the product list refers to the prescription by
  // the `uuid` given here. Its date, 72 hours ago, is a day before the purchase, 48 hours ago.
  const prescription = await uploadPrescriptionRefund('/receita.png');
  await savePrescriptionPhotoDetail({
    prescription,
    data: {
      isCRM: true,
      isCRN: false,
      medicalAdviceNumber: '12345',
      prescriptionDate: new Date(Date.now() - 72 * 60 * 60 * 1000),
      name: 'LIVIA SAMPAIO',
      uf: { id: '25', name: 'SP', description: 'São Paulo' },
      productList: [{ ...product, prescriptionUUID: [prescription.uuid ?? ''] }],
    },
  });
  await finishPrescriptions();
}
