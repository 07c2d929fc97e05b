/*
 * Checks in both interfaces that rows survive a refresh that fails.
 */
import { act, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { renderSignedIn } from '../../../../test/renderSignedIn';

test.each(['authorized-network/favorites', 'authorized-network/favorites-vorna'] as const)(
  'a failed refresh of "%s" says so, and the list stays',
  async (favourites) => {
    const { sandbox } = await renderSignedIn('ana.moreira@example.com', {
      name: 'authorized-network',
      params: { screen: favourites },
    });
    // The first load has to succeed: without rows, the screens would show their error page
    // instead.
    await screen.findByText(/^Farmacia Trianon$/i);
    await sandbox.control('answer', { operation: 'Establishment_establishments', status: 500 });
    // Calls the handler directly in place of a pull gesture.
    await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    // The lists' handler doesn't return load's promise, so the message has to be waited for.
    expect(
      await screen.findByText('Não foi possível carregar suas farmácias favoritas'),
    ).toBeTruthy();
    expect(screen.getByText(/^Farmacia Trianon$/i)).toBeTruthy();
  },
);
