/*
 * Checks the discount texts, the spoken texts and the rules of a purchase, all of them pure
 * functions. The purchase cases start from one allowed purchase and change only the fields that
 * they are about.
 */
import { type Purchase, priceSplit, purchaseMessage, showsCompanyMarks } from './purchaseRules';
import {
  discountText,
  discountTextOfDetails,
  discountTextOfRow,
  formatReadablePackage,
  spokenProduct,
} from './texts';

test.each([
  [null, '8 à 10%'],
  [undefined, '8 à 10%'],
  [{ discount: null }, '8 à 10%'],
  [{ discount: 10.9 }, '8 à 10%'],
  [{ discount: 11 }, '11%'],
  [{ discount: 12.5 }, '12.5%'],
])('names the minimum discount of %j as %s', (lpm, discount) => {
  expect(discountText(lpm)).toBe(`Desconto mínimo Tavelmira: ${discount}`);
  expect(discountTextOfDetails(lpm)).toBe(`Desconto mínimo de ${discount}`);
  // Only the general range starts with 8 in these cases. The text of a row leaves out "de" before
  // the range, while the text of the details keeps it.
  const isNamed = !discount.startsWith('8');
  expect(discountTextOfRow(lpm)).toBe(`Desconto mínimo ${isNamed ? 'de ' : ''}${discount}`);
});

test('writes the abbreviations of packs in full for screen readers', () => {
  const pack = 'c/2 emb. c/10 emb. C/1';
  // The replacements bring their own spaces, so the expected text has several in a row.
  expect(formatReadablePackage(pack)).toBe(' com 2 embalagem   com 10  embalagem  C/1');
  expect(formatReadablePackage(undefined)).toBe('');
  const product = { isGeneric: false, selected: false, benefits: null, apiRulesIsOnline: false };
  const row = { ...product, id: '1', product: {}, title: 'DIPIRONA', subTitle: pack };
  expect(spokenProduct({ ...row, industry: 'ORVALINA' })).toBe(
    'Produto dipirona, da indústria ORVALINA.  com 2 embalagem   com 10 emb. C/1.',
  );
  // Without a title or industry, "Produto " is trimmed and the industry's part is dropped, so no
  // stray space or comma remains before the full stop.
  expect(spokenProduct({ ...row, title: null, subTitle: 'gotas' })).toBe('Produto. gotas.');
});

/**
 * The allowances 80 and 12.5 and the discount 18 all differ, so the covered part shows which of
 * them was used.
 */
const purchase: Purchase = {
  canBuy: true,
  mustHavePrescription: false,
  allowance: 80,
  allowanceWithoutPrescription: 12.5,
  productLPM: { discount: 18 },
  withReceipt: true,
  hasCopaymentBenefit: true,
  isMassified: false,
};
const yes = 'Você pode comprar esse produto usando o cartão da Tavelmira!';
const no = 'Você não pode comprar esse produto usando o cartão da Tavelmira.';
const needsPrescription = 'Você não pode comprar esse produto sem apresentar receita médica.';
const shared = { title: 'Co-participação', coveredBy: 'pagos pela empresa' };

// Each row has a name, the changed fields, the expected sentence and the expected split. With
// "discount alone", the allowance of 80 is ignored: the discount covers 18, and 100 - 18 leaves
// 82. Without that discount there is no split, though the card can still buy the product.
test.each<[string, Partial<Purchase>, string, object | undefined]>([
  ['with prescription', {}, yes, { ...shared, covered: 80, own: 20 }],
  ['without', { withReceipt: false }, yes, { ...shared, covered: 12.5, own: 87.5 }],
  ['refused', { canBuy: false }, no, undefined],
  ['not known to be allowed', { canBuy: null }, no, undefined],
  [
    'prescription needed and missing',
    { mustHavePrescription: true, withReceipt: false },
    needsPrescription,
    undefined,
  ],
  [
    'prescription needed and there',
    { mustHavePrescription: true },
    yes,
    { ...shared, covered: 80, own: 20 },
  ],
  ['everything paid', { allowance: 100 }, yes, { ...shared, covered: 100, own: 0 }],
  ['no allowance known', { allowance: undefined }, yes, { ...shared, covered: 0, own: 100 }],
  ['unrounded', { allowance: 33.3 }, yes, { ...shared, covered: 33.3, own: 100 - 33.3 }],
  [
    'company with parameters',
    { isMassified: true },
    yes,
    { title: 'Co-participação', coveredBy: 'Desconto', covered: 80, own: 20 },
  ],
  [
    'discount alone',
    { isMassified: true, hasCopaymentBenefit: false },
    yes,
    { title: 'Desconto', coveredBy: 'Desconto', covered: 18, own: 82 },
  ],
  [
    'neither discount nor share',
    { isMassified: true, hasCopaymentBenefit: false, productLPM: null },
    yes,
    undefined,
  ],
])('a purchase, %s', (_, differences, text, split) => {
  // A field given as undefined also replaces the one of the base. So `allowance: undefined`
  // removes the 80, and the split becomes 0 and 100.
  const asked = { ...purchase, ...differences };
  expect(purchaseMessage(asked)).toEqual({ text, type: text === yes ? 'success' : 'cancel' });
  expect(priceSplit(asked)).toEqual(split);
});

// The base has a prescription and is allowed, so the first row needs only `isMassified`. Each
// other row fails one of the three conditions.
test.each([
  [{ isMassified: true }, true],
  [{ isMassified: true, withReceipt: false }, false],
  [{ isMassified: true, canBuy: false }, false],
  [{}, false],
])('shows the company’s marks for %j: %s', (differences, expected) => {
  expect(showsCompanyMarks({ ...purchase, ...differences })).toBe(expected);
});
