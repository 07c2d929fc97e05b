/*
 * Checks how a card number is matched to a family member's name, and how a stored picture becomes
 * a list row. Both tables run without rendering or storage, because the functions under test are
 * pure.
 */
import type { PrescriptionRecord } from '@/services/prescriptions';
import { getNameByCardNumber, rowOfRecord } from './rows';

/**
 * The null dependent and the one without person or card must be skipped without an error.
 */
const family = {
  person: { name: 'Ana' },
  activeCard: { number: '1' },
  dependents: [null, { person: { name: 'Miguel' }, activeCard: { number: '2' } }, { person: null }],
};

test.each([
  ['1', 'Ana'],
  ['2', 'Miguel'],
  ['3', ''],
  [null, ''],
])('the card %p belongs to "%s"', (cardNumber, name) => {
  expect(getNameByCardNumber(family, cardNumber)).toBe(name);
});

const now = new Date();
/**
 * An approved picture that was never sent. Each case below overrides just the fields it is about.
 */
const record: PrescriptionRecord = {
  uuid: 'a',
  status: 'TO_SEND',
  count: 3,
  location: '/documents/Pictures/a.jpeg',
  filename: 'a.jpeg',
  created_at: now,
  purchaseCode: null,
  sequenceCode: null,
  purchaseDate: null,
  remoteId: null,
  source: null,
  uploadedAt: null,
  statusValidationAI: true,
  reasonValidationAI: '',
  isValid: () => true,
};
const refusal = (reasonValidationAI: string) => ({ statusValidationAI: false, reasonValidationAI });

test.each([
  ['approved', {}, true, { status: 'approved' }],
  ['approved, where no check is in use', {}, false, { status: undefined, reasons: undefined }],
  ['not checked yet', { statusValidationAI: null }, false, { status: 'checking' }],
  ['refused', refusal('{"reasons":["Sem data"]}'), true, { reasons: ['Sem data'] }],
  ['refused for unreadable reasons', refusal('Sem data'), true, { reasons: [] }],
  ['refused without reasons', refusal('{"reasons":null}'), true, { reasons: [] }],
  ['not sent by the last attempt', { uploadedAt: now }, true, { uploadedAt: null }],
  ['sent', { uploadedAt: now, remoteId: 7 }, true, { uploadedAt: now }],
])('a picture that was %s', (_, changes, isCheckUsed, told) => {
  const row = rowOfRecord({ ...record, ...changes }, 'Ana', isCheckUsed);
  // `rowOfRecord` leaves out `status` and `reasons` when they don't apply, and `toMatchObject`
  // fails on a missing key even if undefined is expected. Naming both here makes them present.
  expect({ ...row, status: row.status, reasons: row.reasons }).toMatchObject(told);
});
