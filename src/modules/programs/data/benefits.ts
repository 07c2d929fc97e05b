import { withoutGaps } from '@/services/graphql';
import type {
  EligibleProduct,
  IndustryProgram,
  Patient,
  PatientProduct,
  Programs,
} from '../documents';

/** A product in which the person is registered, with the programme's discount on it. */
export type ActiveBenefit = PatientProduct & { saleBaseDiscountPercentage: number | null };

/** The only programme that the app shows. The service gives its id as a text or as a number. */
const PROGRAM = { id: '126', number: 126 };

export const isShown = ({ id }: IndustryProgram) => id === PROGRAM.id;

export const programsOf = (answer: Programs | null): IndustryProgram[] =>
  withoutGaps(answer?.WsAcesso_getAllPrograms);

/** Gives the products in which the person is registered, by name. Empty until both answers are there. */
export function activeBenefits(programs: Programs | null, patient: Patient | null) {
  if (!programs || !patient) return [];
  const eligible = programsOf(programs).filter(isShown).flatMap(productsOf);
  return withoutGaps(patient.WsAcesso_consultPatientAllPrograms?.products)
    .filter(({ program_id }) => program_id === PROGRAM.number)
    .map((product): ActiveBenefit => {
      const match = eligible.find((one) => eansOf(one).some((ean) => product.ean?.includes(ean)));
      return { ...product, saleBaseDiscountPercentage: match?.saleBaseDiscountPercentage ?? null };
    })
    .sort((one, other) => (one.product_name ?? '').localeCompare(other.product_name ?? ''));
}

/** Gives the programme's products that the person can still register for. Each name occurs only once. */
export function productsToActivate(
  programs: Programs | null,
  programId: string | null | undefined,
  active: readonly ActiveBenefit[],
): EligibleProduct[] {
  const program = programId && programsOf(programs).find(({ id }) => id === programId);
  if (!program) return [];
  const activeEans = new Set(active.map(({ ean }) => ean));
  const names = new Set(active.map(({ product_name }) => product_name));
  return productsOf(program).filter((eligible) => {
    const name = eligible.product?.name;
    if (eansOf(eligible).some((ean) => activeEans.has(ean))) return false;
    if (!name) return true;
    const isNew = !names.has(name);
    names.add(name);
    return isNew;
  });
}

const productsOf = ({ elegibleProducts }: IndustryProgram) => withoutGaps(elegibleProducts);

/** Leaves out empty bar codes, because every text includes the empty text. */
const eansOf = ({ product }: EligibleProduct) => withoutGaps(product?.eans).filter(Boolean);
