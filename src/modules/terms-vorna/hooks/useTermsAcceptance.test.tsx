/*
 * Runs the acceptance hook against a gateway that answers each operation with an empty object.
 * That answer counts as a recorded consent, so the home opens although a receipt is needed.
 */
import { act, screen } from '@testing-library/react-native';
import { setItem } from '@/services/storage';
import { answerOperations } from '../../../../test/gateway';
import { openHook } from '../../../../test/openHook';
import { useTermsAcceptance } from './useTermsAcceptance';

test('without an e-mail address at the company, the address of the account is used', async () => {
  await setItem('sso_profile_data', JSON.stringify({ email: 'ana@example.com' }));
  const sent = answerOperations(() => ({}));
  const terms = openHook(
    () => useTermsAcceptance({ purposeId: 'terms', needsReceipt: true }),
    'home-vorna-benefits',
  );
  await act(() => terms().accept());
  // The list has one entry, so this also fails if a second operation is sent.
  expect(sent).toMatchObject([{ identifier: 'ana@example.com' }]);
  expect(await screen.findByText(/^home-vorna-benefits/)).toBeTruthy();
});
