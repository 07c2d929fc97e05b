/*
 * Checks that a second lookup reuses neither the answer nor the token of the first.
 */
import { answerOperations } from '../../../test/gateway';
import { lookUpProfiles } from './profileLookup';

test('asks anew each time, with a new token: a company may have come to know the person', async () => {
  const profile = { id: '1', company: null };
  let profiles: object[] = [];
  const sent = answerOperations(() => ({ data: { Beneficiary_profilesByIdentity: profiles } }));
  expect(await lookUpProfiles('27182818205')).toEqual([]);
  profiles = [profile];
  expect(await lookUpProfiles('27182818205')).toEqual([profile]);
  // Each lookup sends two requests, one for the token and one for the profiles.
  expect(sent).toHaveLength(4);
});
