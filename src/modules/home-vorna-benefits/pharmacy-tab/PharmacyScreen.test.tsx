/*
 * Opens the pharmacy tab against a sandbox that can hold back a refusal and lists the requests it
 * got, to check the messages after a failed registration and the way temporary cards are asked
 * for.
 */
import { act, screen } from '@testing-library/react-native';
import { leaveSession } from '@/services/leave-session';
import type { Held } from '../../../../e2e/SandboxControl';
import { renderSignedIn } from '../../../../test/renderSignedIn';
import { turns } from '../../../../test/turns';

const shop = { name: 'home-vorna-benefits', params: { screen: 'pharmacy' } } as const;

test.each([
  ['stays', 1],
  ['has signed out', 0],
])('a refusal is told to who %s', async (whereabouts, count) => {
  let held: Held | undefined;
  await renderSignedIn('529.982.247-25', shop, {
    before: async (services) => {
      // The hold is set up before the app is drawn, because the screen registers the person
      // without waiting for a press.
      held = await services.hold({ path: '/dorvi/register', status: 500 });
    },
  });
  await held?.asked();
  if (whereabouts !== 'stays') await act(() => leaveSession());
  await held?.letGo();
  await turns();
  expect(screen.queryAllByText('Tentar novamente')).toHaveLength(count);
  expect(screen.queryAllByText('Erro ao inicializar a Farmácia')).toHaveLength(2 * count);
});

test('the shop gets the temporary card numbers that the family is using, not new ones', async () => {
  const { sandbox } = await renderSignedIn('582.047.163-62', shop);
  await sandbox.asked('/dorvi/register', 1);
  const cards = await sandbox.requests('Beneficiary_generateTemporaryCard');
  const renewals = cards.map((card) => Object(card.variables).input.refreshTemporaryCardNumber);
  // As a set, the values must all be false, and there must be at least one, since no request would
  // give an empty set.
  expect(new Set(renewals)).toEqual(new Set([false]));
});
