/*
 * Runs the check of prescription pictures against faked gateway answers. The table covers the
 * verdict and the number of requests; the last test cuts a stored picture's check off with its
 * session. That one saves through PrescriptionStore and reads back with findWaiting, so it sees
 * what was kept.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { browserFiles } from '@/platform/files/browserFiles';
import { getClient } from '@/services/graphql';
import { cancelRequests } from '@/services/session-reset';
import { setItem } from '@/services/storage';
import { answerOperations } from '../../../test/gateway';
import { turns } from '../../../test/turns';
import { findWaiting } from './lists';
import { PrescriptionStore } from './PrescriptionStore';
import { usePrescriptionValidationAI } from './usePrescriptionValidationAI';

const client = getClient();
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

const approved = { statusValidationAI: true };
const fail = () => {
  throw new TypeError('Failed to fetch');
};
const refused = (reasons: string[] | null) => ({
  statusValidationAI: false,
  reasonValidationAI: JSON.stringify({ reasons }),
});

// `sent` counts the requests: the first asks whether the check is used, the second asks for the
// verdict. `isUsed: false` ends after the first, but null goes on. An unreadable file stops
// between the two. Without `verdict` the second request fails, while null is an answer that holds
// no verdict.
test.each([
  { of: 'a company without the check', isUsed: false, sent: 1, outcome: approved },
  { of: 'a valid picture', isUsed: true, verdict: { valid: true }, sent: 2, outcome: undefined },
  {
    of: 'a refused picture',
    isUsed: true,
    verdict: { valid: false, invalidPrescriptionMessage: ['Sem data', 'Sem CRM'] },
    sent: 2,
    outcome: refused(['Sem data', 'Sem CRM']),
  },
  { of: 'an unclear verdict', isUsed: null, verdict: {}, sent: 2, outcome: refused(null) },
  { of: 'no verdict', isUsed: true, verdict: null, sent: 2, outcome: undefined },
  { of: 'a failed request', isUsed: true, sent: 2, outcome: approved },
  { of: 'an unreadable file', isUsed: true, path: 'gone', sent: 1, outcome: approved },
])('the check of $of', async ({ isUsed, verdict, outcome, path, sent }) => {
  const operations = answerOperations(({ query }) => {
    if (query.includes('checkPrescriptionValidationAI(')) {
      return { data: { PrescriptionProcessor_checkPrescriptionValidationAI: isUsed } };
    }
    if (verdict === undefined) return fail();
    // Null stays null, but `{}` becomes a verdict with `valid: null`, which the hook treats as a
    // refusal.
    const answer = verdict && { valid: null, invalidPrescriptionMessage: null, ...verdict };
    return { data: { PrescriptionProcessor_validatePrescritionAI: answer } };
  });
  const { result } = renderHook(usePrescriptionValidationAI, { wrapper });
  const file = path ?? browserFiles.toAddress(new Blob(['%PDF']), 'a.pdf');

  const check = () => result.current.getPrescriptionValidationAI('111', file);
  expect(await act(check)).toEqual(outcome);
  expect(result.current.isLoadingValidationAI).toBe(false);
  expect(operations).toHaveLength(sent);
  // After a single request there is no second input, so the fallback satisfies the comparison.
  // `JVBERg==` is `%PDF` in base64.
  expect(operations[1]?.variables.input ?? { source: 'MOBILEAPP' }).toMatchObject({
    source: 'MOBILEAPP',
    ...(sent === 2 && { cardNumber: '111', file: { base64: 'JVBERg==', mimeType: 'JPEG' } }),
  });
});

test('a check that ends with the session says nothing, and the picture is checked again later', async () => {
  const picture = browserFiles.toAddress(new Blob(['%PDF']), 'a.pdf');
  const owner = { cpf: '52998224725', profileId: '1', otherCards: [] };
  const kept = await new PrescriptionStore().saveNewPicture(picture, null, {}, owner);
  const { result } = renderHook(usePrescriptionValidationAI, { wrapper });
  const found = async () => (await findWaiting(owner, null))[0]?.statusValidationAI;
  await setItem('token', `e30.${btoa('{}')}.e30`);

  // Leaves the check pending until cancelRequests. A failed check counts as approval, so
  // checkStored has to ask isGivenUp before it saves, or an unchecked picture would be stored as
  // approved.
  answerOperations(() => new Promise(() => undefined));
  await act(async () => {
    const check = result.current.checkStored(kept, '111');
    await turns();
    cancelRequests();
    await check;
  });
  expect(await found()).toBeNull();

  // The first check left the `running` map when it settled, so this call starts a new one instead
  // of joining it.
  answerOperations(fail);
  await act(() => result.current.checkStored(kept, '111'));
  expect(await found()).toBe(true);
});
