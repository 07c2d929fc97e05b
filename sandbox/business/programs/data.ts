import { worldData } from '../../world';
import { catalogue, type Listed } from '../products/data';

interface EligibleProduct {
  id: string;
  requiresMedicalPrescription: boolean;
  saleBaseDiscountPercentage: number | null;
  witholdsMedicalPrescription: boolean;
  product: { name: string; package: string; eans: string[] };
}

interface PatientProduct {
  product_id: number;
  program_id: number;
  program_name: string;
  product_name: string;
  description: string;
  description_rule: string;
  registration_date: string;
  ean: string;
}

/** Discounts in percent. 0 means that the programme's rules decide, null that it is unknown. */
const discounts = [35, 12.9, 60, 0, 22.5, 33.3, 48, null, 5, 70];

const eligible = ({ product }: Listed, at: number, discount: number | null): EligibleProduct => ({
  id: String(at + 1),
  requiresMedicalPrescription: true,
  saleBaseDiscountPercentage: discount,
  witholdsMedicalPrescription: at % 4 === 0,
  product: {
    // Packs with the same strength have the same name.
    name: `${product.name} ${product.description.split(/,? emb|, | c\//)[0]?.toUpperCase()}`,
    package: product.description,
    eans: product.ean ? [product.ean.code] : [],
  },
});

const ofGroups = (...groups: Listed['group'][]) =>
  catalogue.filter(({ product, group }) => !product.isGeneric && groups.includes(group));

/** The programmes. The app shows only the first one. */
export const programs = [
  {
    id: '126',
    name: 'Orquelo',
    url: 'https://www.kellmark.example/orquelo',
    allowedOrigins: ['MOBILE_APP', 'PORTAL'],
    elegibleProducts: ofGroups('lasting', 'diabetes', 'prescribed').map((listed, at) =>
      eligible(listed, at, discounts[at % discounts.length] ?? null),
    ),
  },
  {
    id: '204',
    name: 'Bem Cuidar',
    url: 'https://www.kellmark.example/bem-cuidar',
    allowedOrigins: ['MOBILE_APP'],
    elegibleProducts: ofGroups('everyday').map((listed, at) => eligible(listed, at, 10)),
  },
];

/** The products for which people are registered, by CPF. */
export const registrationsOf = worldData(
  () =>
    new Map<string, PatientProduct[]>([
      // Ana has a few. Neide has many, and one of hers is no longer in the programme.
      ['52998224725', [3, 0, 41].map(registration)],
      [
        '53628094151',
        [
          ...Array.from({ length: 12 }, (_, at) => registration(at * 5)),
          { ...registration(2), product_name: 'ÁCIDO ALENDRÔNICO 70 MG', ean: '7890000000017' },
        ],
      ],
    ]),
);

/** Creates a registration for the medicine at this position of the programme's list. */
export function registration(at: number): PatientProduct {
  const [program] = programs;
  const entry = program?.elegibleProducts[at];
  if (!program || !entry) throw new Error(`The programme has no medicine ${at}`);
  return {
    product_id: Number(entry.id),
    program_id: Number(program.id),
    program_name: program.name,
    product_name: entry.product.name,
    description: entry.product.package,
    description_rule: 'Uma embalagem por mês',
    registration_date: '2026-11-03',
    ean: entry.product.eans[0] ?? '',
  };
}
