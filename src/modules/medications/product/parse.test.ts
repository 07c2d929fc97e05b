/*
 * Checks how the answers of the service become product records, and when missing rules are
 * reported. The reports are collected by the simulated device, which the tests share, so the list
 * has to be emptied between them.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import { formatFavoriteProductsParsed, formatProductsParsed } from './parse';

const common = {
  eanInformation: null,
  activePrinciple: null,
  isGeneric: null,
  productLPM: { id: '7', discount: 12.5 },
  industry: null,
  benefits: { active: true },
  ean: { code: '7891234567895' },
};
const product = { ...common, id: '1', name: 'LOSARTANA', description: '50 mg c/30 comprimidos' };
const purchaseInfo = {
  allowedToBuy: true,
  mustHavePrescription: false,
  allowance: 80,
  allowanceWithoutPrescription: 40,
  CID: 'E10',
};
/**
 * Keeps only the name and parameters of a report, so that the comparisons don't depend on its
 * other fields.
 */
const reports = () => simulatedDevice.reports.map(({ name, parameters }) => [name, parameters]);

beforeEach(() => {
  // Empties the existing array instead of replacing it, so whoever holds a reference to it sees
  // the same empty list.
  simulatedDevice.reports.length = 0;
});

test.each([undefined, null, { Products_products: null }, { Products_products: { edges: [] } }])(
  'an answer without products gives none: %j',
  (answer) => {
    expect(formatProductsParsed(answer)).toEqual([]);
    expect(formatFavoriteProductsParsed(undefined)).toEqual([]);
    expect(reports()).toEqual([]);
  },
);

test('reads the rules of a product', () => {
  const node = { ...product, purchaseInfo };
  // The nulls of the node are turned into defaults: `isGeneric` becomes false and the industry
  // undefined. The node has no bookmark at all, which gives `selected: false`.
  expect(formatProductsParsed({ Products_products: { edges: [{ node }] } })).toMatchObject([
    {
      id: '1',
      title: 'LOSARTANA',
      subTitle: '50 mg c/30 comprimidos',
      isGeneric: false,
      industry: undefined,
      selected: false,
      canBuy: true,
      mustHavePrescription: false,
      allowance: 80,
      allowanceWithoutPrescription: 40,
      CID: 'E10',
      apiRulesIsOnline: true,
    },
  ]);
  expect(reports()).toEqual([]);
});

test('reports missing rules only if the request has asked for them', () => {
  const asked = formatFavoriteProductsParsed({
    Products_beneficiaryBookmarks: [
      { ...product, bookmark: { isBookmarked: true }, purchaseInfo: null },
    ],
  });
  // A null `purchaseInfo` means that the rules were requested but didn't come. The product is
  // still listed, and the report names it.
  expect(asked).toMatchObject([{ selected: true, apiRulesIsOnline: false }]);
  expect(reports()).toEqual([
    [
      'apiRulesNotWork',
      {
        screen: 'FavoriteMedication',
        trigger: 'formatFavoriteProductsParsed',
        productId: '1',
        apiRules: 'Não funcionou',
      },
    ],
  ]);

  // The report of the first half has to go, because the second half expects none.
  simulatedDevice.reports.length = 0;
  // This node has no `purchaseInfo` key, as in a search without rules. `apiRulesIsOnline` is false
  // here too, but nothing is reported.
  const answer = { Products_products: { edges: [{ node: { ...product, bookmark: null } }] } };
  expect(formatProductsParsed(answer)).toMatchObject([
    { selected: false, apiRulesIsOnline: false, canBuy: undefined },
  ]);
  expect(reports()).toEqual([]);
});
