/*
 * Opens the card details with a virtual card that is not the holder's, and checks that the button
 * to block it appears although no card number is requested.
 */
import { screen } from '@testing-library/react-native';
import { renderSignedIn } from '../../../../test/renderSignedIn';

test("somebody else's virtual card is shown without the holder's number", async () => {
  const card = { id: 'of somebody else', issuanceType: 'VIRTUAL_CARD', status: 'active' };
  const { sandbox } = await renderSignedIn(
    '529.982.247-25',
    { name: 'more', params: { screen: 'more/card-details-vorna', params: { card } } },
    {
      before: (services) =>
        services.control('answer', {
          operation: 'VornaWallet_cardDetails',
          data: { VornaWallet_cardDetails: card },
        }),
    },
  );
  // The button has to be awaited first: a list of requests read before the screen has settled
  // would be empty anyway.
  expect(await screen.findByText('Bloquear cartão')).toBeTruthy();
  expect(await sandbox.requests('/virtual-card/')).toEqual([]);
});
