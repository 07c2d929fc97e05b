import type { ChosenState, RefundPrescription, RefundProduct } from '@/records/refund';
import { FirebaseApp } from '@/services/firebase';
import { uuid as newUuid } from '@/services/text';
import { isCoveredBy, productsOf, withProducts } from './products';
import { changeRefund, getCurrentRefund, type RefundRecord } from './record';

/** Uploads the receipt and saves it in the current refund. Fails if one of the two fails. */
export async function uploadInvoicePhoto(path: string) {
  const { refundUuid, ...photo } = await upload(path, 'invoicePhoto');
  const invoicePhoto = { ...photo, status: 'DONE' };
  const isWritten = await changeRefund((refund) => {
    sameRefund(refund, refundUuid);
    return { invoicePhoto };
  });
  if (!isWritten) throw new Error('The receipt could not be kept');
}

/** Uploads a prescription, saves it and gives it back. Its products and prescriber are added later. */
export async function uploadPrescriptionRefund(path: string): Promise<RefundPrescription> {
  const { refundUuid, ...photo } = await upload(path, 'prescriptions_refund');
  const prescription = { ...photo, uuid: newUuid(), status: 'EDIT' };
  const isWritten = await changeRefund((refund) => {
    const { prescriptionsPhoto } = sameRefund(refund, refundUuid);
    const prescriptions = [...(prescriptionsPhoto?.prescriptions ?? []), prescription];
    return { prescriptionsPhoto: { status: 'EDIT', screen: SCREEN, prescriptions } };
  });
  if (!isWritten) throw new Error('The prescription could not be kept');
  return prescription;
}

/** The values of the form about a prescription. */
export type PrescriptionDetails = {
  readonly isCRM: boolean;
  readonly isCRN: boolean;
  readonly medicalAdviceNumber: string;
  readonly prescriptionDate: Date | string;
  /** The prescriber's name, as the register has it. */
  readonly name?: string | null;
  readonly uf: ChosenState;
  /** All products. Those that the prescription covers have its `uuid`. */
  readonly productList: readonly RefundProduct[];
};

/** Completes a prescription. It covers all entries of a ticked product that have no other prescription. */
export const savePrescriptionPhotoDetail = ({
  data,
  prescription: { uuid },
}: {
  data: PrescriptionDetails;
  prescription: RefundPrescription;
}) =>
  changeRefund((refund) => {
    const { prescriptionsPhoto, prescriptions } = photosOf(refund);
    if (!uuid || !prescriptions.some((one) => one.uuid === uuid)) {
      throw new Error('The prescription was removed');
    }
    const { uf, isCRN, isCRM } = data;
    const prescriber = {
      prescriptionDate: data.prescriptionDate,
      enrollment: data.medicalAdviceNumber,
      state: { id: uf.id, name: uf.description, abbrev: uf.name },
      name: data.name,
      concil: isCRN ? 'CRN' : isCRM ? 'CRM' : 'CRO',
    };
    const completed = prescriptions.map((one) =>
      one.uuid === uuid ? { ...one, status: 'DONE', prescriber } : one,
    );
    const ticked = data.productList
      .filter((product) => isCoveredBy(product, uuid))
      .map(({ id }) => id);
    return withProducts(
      { ...refund, prescriptionsPhoto: { ...prescriptionsPhoto, prescriptions: completed } },
      withoutPrescription(productsOf(refund), uuid).map((product) =>
        ticked.includes(product.id) && product.prescriptionUUID.length === 0
          ? { ...product, prescriptionUUID: [uuid] }
          : product,
      ),
    );
  });

/** Removes a prescription from the refund and its products. If none is left, the step is open again. */
export const deletePrescription = (uuid: string) =>
  changeRefund((refund) => {
    const { prescriptionsPhoto, prescriptions } = photosOf(refund);
    const others = prescriptions.filter((one) => one.uuid !== uuid);
    const status = others.length === 0 ? 'EDIT' : prescriptionsPhoto?.status;
    return withProducts(
      { ...refund, prescriptionsPhoto: { ...prescriptionsPhoto, status, prescriptions: others } },
      withoutPrescription(productsOf(refund), uuid),
    );
  });

/** Marks the step as done if all prescriptions are complete. */
export const finishPrescriptions = () =>
  changeRefund((refund) => {
    const { prescriptions } = photosOf(refund);
    if (prescriptions.length === 0 || prescriptions.some(({ status }) => status !== 'DONE')) {
      throw new Error('A prescription is not complete');
    }
    return { prescriptionsPhoto: { status: 'DONE', screen: SCREEN, prescriptions } };
  });

const SCREEN = 'prescriptions';

async function upload(path: string, folder: string) {
  const refund = await getCurrentRefund();
  const { name, bucketUrl } = await new FirebaseApp().uploadToFirestore(
    path,
    refund?.beneficiary,
    folder,
  );
  return { refundUuid: refund?.uuid, path, name, bucketUrl };
}

/** Checks that the refund is the one for which the upload began, as it may have been replaced. */
function sameRefund(refund: RefundRecord | undefined, uuid: string | undefined) {
  if (!refund || refund.uuid !== uuid) throw new Error('The request was left');
  return refund;
}

const photosOf = (refund: RefundRecord | undefined) => {
  const { prescriptionsPhoto } = refund ?? {};
  return { prescriptionsPhoto, prescriptions: prescriptionsPhoto?.prescriptions ?? [] };
};

const withoutPrescription = (products: readonly RefundProduct[], uuid: string) =>
  products.map((product) => ({
    ...product,
    prescriptionUUID: product.prescriptionUUID.filter((one) => one !== uuid),
  }));
