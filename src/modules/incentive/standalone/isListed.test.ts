/*
 * Checks which statement entries count as the request that was sent, by changing one field of a
 * matching entry in each failing row.
 */
import type { AccountStatement } from '@/records/wallet';
import { isListed } from './isListed';

const entry: AccountStatement = {
  merchantName: 'FARMACIA SAO JOAO',
  incentiveStatus: 'in_analysis',
  incentiveFriendlyId: '91',
};

test.each([
  ['with other accents and capitals', entry, true],
  ['of another shop', { ...entry, merchantName: 'Drogaria Vida Boa' }, false],
  ['that was there before', { ...entry, incentiveFriendlyId: '90' }, false],
  ['without its number', { ...entry, incentiveFriendlyId: null }, false],
  ['of a purchase', { ...entry, incentiveStatus: null }, false],
])('an entry %s is the request that was sent: %p', (_, listed, isFound) => {
  // Number 91 is not in this list, so the entry counts as new, while the row with 90 gives false.
  const sent = { receiptUrl: '', merchantName: ' Farmácia São João', earlierIds: ['90'] };
  expect(isListed([listed], sent)).toBe(isFound);
});
