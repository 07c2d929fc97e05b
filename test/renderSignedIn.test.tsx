/*
 * Tries out `renderSignedIn` itself in three ways: with all the app's stacks, with a single screen
 * for another profile, and with a service that fails. The tests sign in through the sandbox, then
 * look at the drawn text, the open place or the error.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { HomeVornaBenefitsScreen } from '@/modules/home-vorna-benefits/screens/HomeVornaBenefitsScreen';
import { getItem } from '@/services/storage';
import { renderSignedIn } from './renderSignedIn';

const carlos = 'carlos.nunes@example.com';

test('opens a stack, from which the user can open other screens', async () => {
  const { place } = await renderSignedIn('529.982.247-25', { name: 'home-vorna-benefits' });
  expect(await screen.findByText('Olá, Ana')).toBeVisible();
  fireEvent.press(screen.getByRole('tab', { name: 'Ver benefícios.' }));
  await waitFor(() => expect(place().name).toBe('vorna-benefits-v2/main'));
});

test('opens a single screen for the chosen profile', async () => {
  // The test before this one stored a token. Finding none here shows that the helper's `afterEach`
  // has emptied the storage.
  expect(await getItem('token')).toBeNull();
  // Profiles are counted from 0, so 1 chooses the second one.
  const { place } = await renderSignedIn(
    carlos,
    { name: 'home-vorna-benefits/main' },
    { profile: 1, screen: HomeVornaBenefitsScreen },
  );
  expect(place().name).toBe('home-vorna-benefits/main');
  // This profile has only the wallet. The person's other profile also has the pharmacy benefit.
  expect(await screen.findByText('Refeição')).toBeVisible();
  // This absence means something only because the line above has waited until the screen shows its
  // content.
  expect(screen.queryByText('Saldo')).toBeNull();
});

test('a test can make an answer fail', async () => {
  const plan = { operation: 'Beneficiary_profilesByIdentity', status: 500 };
  // `before` runs ahead of the first rendering, so the plan is in place when the profiles are
  // requested. The promise isn't awaited here, because the check below needs its rejection.
  const refused = renderSignedIn(
    carlos,
    { name: 'home-vorna-benefits' },
    { before: (services) => services.control('answer', plan) },
  );
  await expect(refused).rejects.toThrow('could not be read');
});
