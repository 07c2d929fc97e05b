/*
 * Checks how registrations become active benefits and which products are still offered. Small
 * builders make the service's answers, so that each case states just the names, bar codes and
 * discounts it is about. The tables pin down a difference that is easy to lose: a discount is
 * found by a bar code inside a longer one, but a product is withheld only if the bar code is
 * exactly the same.
 */
import type { EligibleProduct, Patient, PatientProduct, Programs } from '../documents';
import { activeBenefits, productsToActivate } from './benefits';

const eligible = (name: string, eans: string[], discount: number | null = 10): EligibleProduct => ({
  id: name,
  requiresMedicalPrescription: true,
  saleBaseDiscountPercentage: discount,
  witholdsMedicalPrescription: false,
  product: { name, package: null, eans },
});
const program = (id: string | null, elegibleProducts: EligibleProduct[]): Programs => ({
  WsAcesso_getAllPrograms: [{ id, name: null, url: null, allowedOrigins: null, elegibleProducts }],
});
/**
 * `Object` returns its argument typed as `any`. This lets a registration leave out fields and
 * carry a `program_id` of the wrong type, which a case below needs.
 */
const registered = (
  product_name: string,
  ean: string | null,
  program_id: unknown = 126,
): PatientProduct => Object({ product_name, ean, program_id });
const patient = (...products: PatientProduct[]): Patient => ({
  WsAcesso_consultPatientAllPrograms: { cpf: null, nome: null, products },
});

// The names differ where a discount is found and are equal in most cases where none is, which
// shows that the bar code decides. In the first case '07891' includes '789', so the discount is
// 12.
test.each([
  [
    'a product whose bar code is part of a longer one',
    [eligible('A', ['789'], 12)],
    registered('B', '07891'),
    12,
  ],
  [
    'the first of two products with the same bar code',
    [eligible('A', ['1'], 5), eligible('B', ['1'], 9)],
    registered('C', '1'),
    5,
  ],
  [
    'no product, as the bar code is another',
    [eligible('A', ['789'])],
    registered('A', '123'),
    null,
  ],
  [
    'no product, as the bar code of the product is empty',
    [eligible('A', [''])],
    registered('A', '123'),
    null,
  ],
  [
    'no product, as the registration has no bar code',
    [eligible('A', ['789'])],
    registered('A', null),
    null,
  ],
  [
    'a product with an unknown discount',
    [eligible('A', ['789'], null)],
    registered('A', '789'),
    null,
  ],
])('a registration takes the discount of: %s', (_, products, product, discount) => {
  const [active] = activeBenefits(program('126', products), patient(product));
  expect(active).toEqual({ ...product, saleBaseDiscountPercentage: discount });
});

// The list is reversed so that the input is not already in order. Comparing character codes would
// give BETA, alfa, ÁCIDO, so the expected order needs `localeCompare`. The text '126' is left out
// because the filter compares with the number 126.
test('only registrations of the one programme are active, in the order of their names', () => {
  const products = [
    registered('ÁCIDO', '1'),
    registered('BETA', '2'),
    registered('alfa', '3'),
    registered('OUTRO', '4', 204),
    registered('TEXTO', '5', '126'),
  ].reverse();
  const active = activeBenefits(program('126', []), patient(...products));
  expect(active.map(({ product_name }) => product_name)).toEqual(['ÁCIDO', 'alfa', 'BETA']);
  expect(activeBenefits(program('126', []), null)).toEqual([]);
});

// ATIVO with bar code 9 is active in each case. Bar code 90 is still offered, as it is not equal
// to 9. In the last case the first A is dropped for its bar code before its name is noted, so the
// second A still counts as new.
test.each([
  [
    'one of each name',
    [eligible('A', ['1']), eligible('A', ['2']), eligible('B', ['3'])],
    ['A', 'B'],
  ],
  ['not what is active by its bar code', [eligible('A', ['9']), eligible('B', ['90'])], ['B']],
  [
    'not what is active by its name',
    [eligible('ATIVO', ['1']), eligible('Ativo', ['2'])],
    ['Ativo'],
  ],
  ['what has no bar code', [eligible('A', [])], ['A']],
  [
    'the second of a name whose first is active',
    [eligible('A', ['9']), eligible('A', ['1'])],
    ['A'],
  ],
])('offers %s', (_, products, names) => {
  const active = activeBenefits(program('126', []), patient(registered('ATIVO', '9')));
  const offered = productsToActivate(program('204', products), '204', active);
  expect(offered.map(({ product }) => product?.name)).toEqual(names);
  expect(productsToActivate(program('204', products), '126', active)).toEqual([]);
});
