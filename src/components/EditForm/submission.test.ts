/*
 * Checks what `submissionOf` sends for each kind of field.
 */
import { submissionOf } from './submission';

const email = { newEmail: 'ana@example.com', password: 'secret' };

// Only the phone is rewritten, and an empty one becomes null. An old address puts the values
// inside `values`.
test.each([
  ['name', { name: 'Ana Moreira' }, '', { name: 'Ana Moreira' }],
  ['phone', { phone: '(11) 98701-0001' }, '', { phone: '11987010001' }],
  ['phone', { phone: '' }, '', { phone: null }],
  ['newEmail', email, '', email],
  ['newEmail', email, 'old@example.com', { values: { ...email, oldEmail: 'old@example.com' } }],
] as const)('%s: %j after "%s"', (field, values, oldEmail, submission) => {
  expect(submissionOf(field, values, oldEmail)).toEqual(submission);
});
