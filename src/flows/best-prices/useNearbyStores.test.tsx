/*
 * Renders the home for a signed-in user and follows the search for stores through a failed reload,
 * early presses and a sign-out. Each test grants the permission before rendering, because the hook
 * doesn't search without it. The answers of one operation are then made to fail, held back or
 * counted.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { permissions } from '@/platform/permissions';
import { leaveSession } from '@/services/leave-session';
import type { Held } from '../../../e2e/SandboxControl';
import { renderSignedIn } from '../../../test/renderSignedIn';

const home = {
  name: 'home-vorna-benefits',
  params: { screen: 'home-vorna-benefits/main' },
} as const;

test('a reload that fails says so, and can be tried again', async () => {
  await permissions.request(['location']);
  const { sandbox } = await renderSignedIn('529.982.247-25', home);
  const note = '*Refere-se ao preço de balcão das redes parceiras.';
  await screen.findByText(note);

  await sandbox.control('answer', { operation: 'Establishment_establishments', status: 500 });
  // Calls the handler of the pull to refresh directly. It loads the person's record again, which
  // starts the second search, the one that gets status 500.
  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  fireEvent.press(await screen.findByText('Algo deu errado'));
  await screen.findByText(note);
});

test('the page with all stores opens when they are loaded, and not without them', async () => {
  await permissions.request(['location']);
  const operation = 'Establishment_establishments';
  // Holds two answers in the order of the searches: the first fails, the second brings stores.
  const held: Held[] = [];
  const { place } = await renderSignedIn('529.982.247-25', home, {
    before: async (services) => {
      held.push(
        await services.hold({ operation, status: 500 }),
        await services.hold({ operation }),
      );
    },
  });
  const press = async () =>
    fireEvent.press(await screen.findByRole('button', { name: 'Ver mais' }));
  // This press comes while the first answer is held, so the home stays open. The failure then uses
  // it up, and only the later press, which searches again, leads to the list.
  await press();
  expect(place().name).toBe('home-vorna-benefits/main');
  await held[0]?.letGo();
  await screen.findByText('Algo deu errado');
  await press();
  await held[1]?.letGo();
  await waitFor(() => expect(place().name).toBe('pharmacy-list'));
  expect(await screen.findByText(/^Encontre os melhores preços/)).toBeTruthy();
});

test('no stores are looked for around whoever has signed out', async () => {
  await permissions.request(['location']);
  const { sandbox } = await renderSignedIn('529.982.247-25', home);
  const expectAsked = async (times: number) =>
    expect(await sandbox.requests('Establishment_establishments')).toHaveLength(times);
  await expectAsked(1);

  // Signing out empties the record and so changes `load`, but without a signed-in person the
  // effect doesn't search, and the count stays at 1.
  await act(() => leaveSession());
  await expectAsked(1);
});
