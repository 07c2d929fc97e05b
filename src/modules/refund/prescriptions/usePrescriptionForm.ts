/*
 * Holds the state of a prescription form and decides whether it may be sent. Its fields start from
 * the saved prescriber, while the products come from the current refund and pass through
 * useProductList, which lays the user's ticks over them. On submit, the input is first checked
 * locally by findProblem, then the prescriber is looked up, and only a validated one leads to
 * onSubmitSuccess with the collected details. A failed step ends the submit before that call.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { ChosenState, RefundPrescription, RefundProduct } from '@/records/refund';
import { useBeneficiaryService } from '@/services/beneficiary';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { formatDate, readDay } from '@/services/dates';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { isCoveredBy, type PrescriptionDetails } from '@/services/refund';
import { useStatus } from '@/services/status';
import type { InvoiceProductProps } from '../components/InvoiceProduct';
import { QUERY_PRESCRIBER } from '../documents';
import type { FederativeUnit } from '../establishment/useRefundStatesEffects';
import { useCurrentRefund } from '../useCurrentRefund';
import { useLookup } from '../useLookup';
import { findProblem } from './prescriptionChecks';
import { useOldestPrescription } from './useOldestPrescription';

type Council = 'CRM' | 'CRO' | 'CRN';

/** The form about a prescription. It can only be sent if the register knows the prescriber. */
export function usePrescriptionForm(
  { uuid, prescriber }: RefundPrescription,
  onSubmitSuccess: (details: PrescriptionDetails) => Promise<void>,
) {
  const { isFocused } = useNavigation();
  const { addError, addWarning } = useStatus();
  const [{ company }] = useBeneficiaryService();
  const { currentRefund } = useCurrentRefund();
  const oldest = useOldestPrescription();
  const ask = useLookup(QUERY_PRESCRIBER);

  // The saved prescriber only supplies starting values: useState reads its argument on the first
  // render, so a prescriber that changes later doesn't overwrite what the user has typed.
  const [prescriptionDate, setPrescriptionDate] = useState(
    formatDate(prescriber?.prescriptionDate) ?? '',
  );
  const [medicalAdviceNumber, setMedicalAdviceNumber] = useState(prescriber?.enrollment ?? '');
  const [uf, setUf] = useState<ChosenState>({
    id: prescriber?.state?.id,
    name: prescriber?.state?.abbrev,
    description: prescriber?.state?.name,
  });
  const councils = company?.group?.id === WITH_NUTRITIONISTS ? all : withoutNutritionists;
  // A saved council counts only if it is one of the three known ones. Any other value, or none,
  // selects CRM.
  const [council, setCouncil] = useState<Council>(
    all.find((one) => one === prescriber?.concil) ?? 'CRM',
  );
  const { productList, updateCheckedList } = useProductList(
    uuid,
    currentRefund.invoiceData?.products,
  );

  // Plain text replaces the whole state with a description, so id and name are gone and the lookup
  // then gets '' as its uf. A chosen unit fills all three, with the abbreviation as name.
  const onChangeUf = (value: string | FederativeUnit) =>
    setUf(
      typeof value === 'string'
        ? { description: value }
        : { id: value.id, name: value.abbrev, description: value.name },
    );

  const [submit, isSubmitting] = useExclusive(async () => {
    if (!isFocused()) return;
    // The trimmed number is the one that is checked, looked up and handed on, so " 1234 " counts
    // as "1234" throughout.
    const enrollment = medicalAdviceNumber.trim();
    // hasProducts looks at productList and not at the stored products, so it follows the ticks:
    // one ticked product is enough, and unticking the last one makes it false.
    const problem = findProblem(
      {
        prescriptionDate,
        medicalAdviceNumber: enrollment,
        uf,
        hasProducts: productList.some((product) => isCoveredBy(product, uuid)),
      },
      {
        purchaseDate: currentRefund.invoiceData?.info.purchaseDate,
        oldest,
      },
    );
    // Comes before the lookup, so a form with a known problem sends no request.
    if (problem) return addWarning({ message: problem });

    const outcome = await ask({ enrollment, uf: uf.name ?? '', council });
    // The user may have left the screen while the lookup ran. Then neither a message nor
    // onSubmitSuccess may follow.
    if (!outcome || !isFocused()) return;
    if (outcome.kind === 'unanswered') return addError({ message: CONNECTION_ERROR });
    if (outcome.kind === 'refused') {
      return addWarning({ message: 'O número do conselho digitado é inválido.' });
    }
    const found = outcome.data.Refund_prescriber;
    if (found?.status !== 'VALIDATED') return;
    Keyboard.dismiss();
    // CRO has no flag of its own: it is the case in which isCRM and isCRN are both false.
    await onSubmitSuccess({
      isCRM: council === 'CRM',
      isCRN: council === 'CRN',
      medicalAdviceNumber: enrollment,
      prescriptionDate: readDay(prescriptionDate) ?? '',
      name: found.name,
      uf,
      productList,
    });
  });

  return {
    prescriptionDate,
    setPrescriptionDate,
    medicalAdviceNumber,
    setMedicalAdviceNumber,
    uf,
    onChangeUf,
    councils,
    council,
    setCouncil,
    productList,
    updateCheckedList,
    submit,
    isSubmitting,
  };
}

const all: readonly Council[] = ['CRM', 'CRO', 'CRN'];
/**
 * Depends on the order of the list above: the first two entries are CRM and CRO, so a new council
 * must not be put in front of CRN without adapting this.
 */
const withoutNutritionists = all.slice(0, 2);

/** The group of companies that also accept nutritionists. */
const WITH_NUTRITIONISTS = '279';

/** The products that the prescription can cover. A tick counts for all entries of the same product. */
function useProductList(uuid: string | null = '', products: readonly RefundProduct[] = []) {
  // Holds only what the user has changed, by product id. A product without an entry keeps the
  // state that follows from the stored data.
  const [ticks, setTicks] = useState<Readonly<Record<string, boolean>>>({});
  const isOwn = (product: RefundProduct) => isCoveredBy(product, uuid);
  // A tick by the user wins, even a false one, because ?? falls through only if there is no entry.
  // Otherwise one covered entry is enough for all with its id: if product 7 is listed twice and
  // one of them belongs to this prescription, both appear ticked.
  const isTicked = ({ id }: RefundProduct) =>
    ticks[id ?? ''] ?? products.some((product) => product.id === id && isOwn(product));
  // Products of other prescriptions are left out. The filter reads the stored assignment and the
  // ticks are applied only afterwards, so a product of this prescription stays in the list when it
  // is unticked. The copies carry [uuid] if ticked and [] if not; without a uuid, none counts as
  // ticked.
  const productList = products
    .filter((product) => product.prescriptionUUID.length === 0 || isOwn(product))
    .map((product) => ({
      ...product,
      prescriptionUUID: uuid && isTicked(product) ? [uuid] : [],
    }));
  const updateCheckedList: InvoiceProductProps['onCheck'] = ({ value, item }) =>
    setTicks((last) => ({ ...last, [item.id ?? '']: value.target.checked }));
  return { productList, updateCheckedList };
}
