/*
 * Tests the rules that decide which purchases are offered, shown and selectable, and how a
 * purchase becomes a request. The purchases pass through the real statement functions, so a change
 * there can fail these tests too. The shared `statement` has four cycles for its owner and one for
 * a dependent, and each purchase code tells its person and cycle: a2 is the owner's in c2.
 */
import type { CardStatement, CycleEdge } from '@/records/statement';
import { formatUserExtractItem } from '@/services/statement/purchaseDetail';
import { isDocumented, isLessThanSixtyDays, purchasesToAskFor, requestOf } from './purchases';

const purchase = (id: string, timestamp = '2026-12-20T12:00:00Z') => ({
  node: {
    authorization: { id },
    sequence: 1,
    timestamp,
    store: { companyName: 'DROGARIA' },
    items: [{ quantity: 1, isSpecialProgram: true, product: { name: 'Losartana' } }],
    payment: { total: 10 },
    danfeKeySended: true,
    prescriptionSent: true,
  },
});
const cycle = (id: string, ...codes: string[]) => ({
  cursor: id,
  node: { id, purchases: { edges: codes.map((code) => purchase(code)) } },
});
const edge = (id: string): CycleEdge => ({ node: { id } });

/**
 * The dependent has no name on purpose, and its purchase lies in c1, so it drops out when c1 is
 * not among the cycles asked for.
 */
const statement: CardStatement = {
  name: 'ANA BEATRIZ MOREIRA',
  cardNumber: '1',
  cycles: { edges: [cycle('c0', 'a0'), cycle('c1', 'a1'), cycle('c2', 'a2'), cycle('c3', 'a3')] },
  dependents: [{ name: null, cardNumber: '2', cycles: { edges: [cycle('c1', 'b1')] } }],
};

const sent = (purchaseCode: string, incentiveStatus: string) => ({ purchaseCode, incentiveStatus });

// Each row has the stored cycles, the earlier requests and the codes that remain. In the third row
// the unknown cycle adds nothing and c1 is not listed, so only a0 is left. In the last row a1 has
// a refused and an open request, and the open one alone is enough to block it.
test.each([
  ['the first three cycles', [edge('c0'), edge('c1'), edge('c2'), edge('c3')], [], 'a0 a1 a2 b1'],
  ["the statement's cycles, if no cycles are stored", null, [], 'a0 a1 a2 b1'],
  ['no cycle that is missing in the statement', [edge('new'), edge('c0')], [], 'a0'],
  ['no purchase whose request is in analysis', null, [sent('a0', 'in_analysis')], 'a1 a2 b1'],
  ['no purchase whose incentive has expired', null, [sent('b1', 'expired')], 'a0 a1 a2'],
  ['a purchase whose request was refused', null, [sent('a1', 'rejected')], 'a0 a1 a2 b1'],
  ['a purchase whose request failed', null, [sent('a1', 'error')], 'a0 a1 a2 b1'],
  [
    'no purchase that was requested again after a refusal',
    null,
    [sent('a1', 'rejected'), sent('a1', 'requested')],
    'a0 a2 b1',
  ],
])('%s can be asked for', (_, cycles, asked, expected) => {
  const members = purchasesToAskFor({
    statement,
    cycles,
    sent: asked,
    prescriptionSendingDeadlineInDays: 30,
  });
  // The members keep their order, so the owner's codes come before the dependent's.
  const codes = members.flatMap(({ data }) => data.map((one) => one.detail?.purchase.purchaseCode));
  expect(codes.join(' ')).toBe(expected);
});

// From noon on 1 November to noon on 1 January are 30 + 31 = 61 days, which is over the limit of
// 60. One second less is cut to 60 full days and passes. The date after New Year gives -4 and
// passes too.
test.each([
  ['2026-11-02T13:00:00', true],
  ['2026-11-01T12:00:01', true],
  ['2026-11-01T12:00:00', false],
  ['2027-01-05T12:00:00', true],
])('a purchase of %s is shown on New Year at noon: %s', (date, isShown) => {
  // Neither this time nor the dates have a zone, so both are read as local time and the result
  // doesn't depend on where the test runs.
  const now = Date.parse('2027-01-01T12:00:00');
  expect(isLessThanSixtyDays(date, now)).toBe(isShown);
});

test('the request tells whose purchase it is, even of a member without a name', () => {
  const [own, dependent] = purchasesToAskFor({
    statement,
    cycles: null,
    sent: [],
    prescriptionSendingDeadlineInDays: 30,
  });
  const detail = dependent?.data[0]?.detail;
  if (!detail || !own) throw new Error('There is no purchase');
  // The missing name arrives as an empty text, which still means a dependent. Only null stands for
  // the signed-in person, so `requestOf` has to compare with null and not test for an empty value.
  expect(requestOf(detail, dependent.name, ['https://copy'])).toMatchObject({
    dependent: { name: '', document: null },
    prescriptionUrls: ['https://copy'],
    receiptCode: '0',
    purchase: { purchaseCode: 'b1', dateLimit: '', prescriptionSendingDeadlineInDays: 30 },
    items: [{ isSpecialProgram: true }],
  });
  expect(requestOf(detail, null, []).dependent).toBeNull();
});

test('only a purchase whose prescription and invoice were sent can be chosen', () => {
  // Each object overrides one field of a purchase that has both documents, so a false result comes
  // from that field alone.
  const choices = [{}, { prescriptionSent: false }, { danfeKeySended: false }].map((missing) => {
    const detail = formatUserExtractItem({ ...purchase('a').node, ...missing });
    return detail && isDocumented(detail);
  });
  expect(choices).toEqual([true, false, false]);
});
