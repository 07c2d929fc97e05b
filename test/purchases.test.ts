/*
 * Checks the sandbox's purchases by sending them through the app's own code for combining and
 * describing them. For each day, the test sets the clock, and `documentsOfAna` then builds a new
 * world and turns each purchase into a pair of states. The test looks for certain pairs among the
 * purchases of the last 60 and 80 days.
 */
import { getInvoiceLimitDays, getPrescriptionLimitDays } from '@/services/statement/documentRules';
import { combinePurchases } from '@/services/statement/members';
import { describePurchase } from '@/services/statement/purchaseRow';
import { hasPrescription } from '../sandbox/business/prescriptions';
import { purchasesOf, transactionOf } from '../sandbox/business/statement';
import { createWorld } from '../sandbox/world';

const DAY = 24 * 60 * 60 * 1000;

test('on each day of a month, the sandbox has purchases in all states', () => {
  for (let day = 1; day <= 31; day += 1) {
    // Month 2 is March, which has 31 days. The clock must be set first, because the age filter
    // below reads it.
    jest.useFakeTimers({ now: new Date(2027, 2, day, 23, 59) });
    // `day` is part of the compared object only so that a failure shows on which day it happened.
    const states = { day, recent: documentsOfAna(60), all: documentsOfAna(80) };
    expect(states).toEqual({
      day,
      recent: expect.arrayContaining(['pending pending', 'sent sent']),
      all: expect.arrayContaining(['expired expired']),
    });
  }
});

/** The states of the prescription and the invoice for each purchase of Ana's family in the last days. */
function documentsOfAna(days: number): string[] {
  const world = createWorld('http://sandbox.test');
  const [profile] = world.people.find(({ cpf }) => cpf === '52998224725')?.profiles ?? [];
  const { beneficiary, company } = profile ?? {};
  // Without a profile, this list holds just undefined. No card number matches that, so the test
  // fails instead of passing with no data.
  const cards = [beneficiary, ...(beneficiary?.dependents ?? [])].map((one) => one?.activeCard);
  const edges = purchasesOf(world)
    .filter(({ cardNumber }) => cards.some((card) => card?.number === cardNumber))
    .filter(({ timestamp }) => Date.now() - Date.parse(timestamp) < days * DAY)
    .map((purchase) => ({
      node: { ...purchase, prescriptionSent: hasPrescription(world, transactionOf(purchase)) },
    }));
  // All purchases are given to one member without dependents, so the first combined member is the
  // one to read.
  const [member] = combinePurchases(
    { name: null, cardNumber: null, purchases: { edges }, dependents: [] },
    { prescriptionSendingDeadlineInDays: getPrescriptionLimitDays(company) },
  );
  const permissions = {
    isAllowedSendReceita: true,
    isAllowedSendInvoice: true,
    sendInvoiceLimitDays: getInvoiceLimitDays(company),
  };
  return (member?.data ?? []).map((entry) => {
    const row = describePurchase(entry, permissions);
    // The prescription comes first, then the invoice. A purchase without a row gives 'undefined
    // undefined', which matches no expected pair.
    return `${row?.prescription?.state} ${row?.invoice?.state}`;
  });
}
