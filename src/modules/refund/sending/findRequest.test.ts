/*
 * Checks which entry of the gateway's list findRequest takes for a request that got no answer.
 * Each row gives the listed requests, whether the list came without errors, and the outcome: an
 * id, undefined if the request is surely not there, or 'unknown' if the search fails.
 */
import { RefundSchema, write } from '@/services/database';
import { getClient } from '@/services/graphql';
import { answerOperations } from '../../../../test/gateway';
import { findRequest } from './findRequest';

/**
 * Agrees with the entry below although both are written differently: 12 and '0012' are equal as
 * numbers, and the names differ only in their capitals.
 */
const refund = {
  uuid: 'sent',
  invoiceData: {
    status: null,
    screen: null,
    info: { couponNumber: 12 },
    establishment: { name: 'DROGARIA VIDA BOA' },
    products: [],
  },
} as const;

const listed = {
  id: '7',
  receiptNumber: '0012',
  establishment: { name: 'Drogaria Vida Boa' },
  requestTimestamp: new Date().toISOString(),
};
const unnumbered = { ...listed, receiptNumber: null };
const unnamed = { ...listed, establishment: { name: null } };
/** The phone knows the id of this request, because its answer has come. */
const answered = { ...listed, id: '5' };
/**
 * 30 hours ago is before the search begins, which is one day before the sending. It rules out an
 * entry only if its number, pharmacy and id haven't decided already.
 */
const old = { requestTimestamp: new Date(Date.now() - 30 * 60 * 60_000).toISOString() };

beforeAll(() =>
  write((writer) => writer.create(RefundSchema, { uuid: 'answered', requestId: '5' })),
);

test.each([
  ['the request', [answered, listed], true, '7'],
  ['the request beside an unreadable one', [null, listed], false, '7'],
  ['the request, by a clock that was wrong', [{ ...listed, ...old }], false, '7'],
  ['the request, whose pharmacy is new', [unnamed], true, '7'],
  ['another receipt', [{ ...unnamed, id: null, receiptNumber: '13' }], false, undefined],
  ['another pharmacy', [{ ...unnumbered, establishment: { name: 'Botica' } }], false, undefined],
  ['an answered request', [{ ...unnumbered, id: '5' }], false, undefined],
  ['an older request', [{ ...unnumbered, ...old }], false, undefined],
  ['a request without a number', [unnumbered], true, undefined],
  ['no list, as there are no requests', null, true, undefined],
  ['no list, as it has failed', null, false, 'unknown'],
  ['a request whose number has failed', [unnumbered], false, 'unknown'],
  ['a request whose pharmacy has failed', [unnamed], false, 'unknown'],
  ['a request whose id has failed', [{ ...listed, id: null }], false, 'unknown'],
  ['a request that has failed as a whole', [null], false, 'unknown'],
])('the list has %s', async (_, requests, isComplete, found) => {
  // The same null means "has none" without errors and "may have failed" with them, so several rows
  // differ only in this.
  const errors = isComplete ? undefined : [{ message: 'Not found' }];
  answerOperations(() => ({ data: { Refund_refundRequests: requests }, errors }));
  // Turns a rejected search into a value, so that one table can hold both kinds of outcome.
  const search = findRequest(getClient(), refund, Date.now()).catch(() => 'unknown');
  expect(await search).toBe(found);
});
