import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { location, type Position } from '@/platform/location';
import { MapView } from '@/platform/map';
import { renderSignedIn } from '../../../../test/renderSignedIn';

const elsewhere = { latitude: -23.6, longitude: -46.7, latitudeDelta: 0.05, longitudeDelta: 0.04 };

test.each([
  [
    'has searched an area',
    () => fireEvent.press(screen.getByText('Carregar nessa área', { includeHiddenElements: true })),
  ],
  [
    'has moved the map',
    () => act(() => screen.UNSAFE_getByType(MapView).props.onRegionChange?.(elsewhere)),
  ],
])('a position that comes late does not move the map when the user %s already', async (_, goOn) => {
  let tell = (_: Position) => undefined as unknown;
  jest.spyOn(location, 'getPosition').mockReturnValue(
    new Promise((resolve) => {
      tell = resolve;
    }),
  );
  const { sandbox } = await renderSignedIn('ana.moreira@example.com', {
    name: 'authorized-network',
    params: { screen: 'authorized-network/map-vorna' },
  });
  const searches = () => sandbox.requests('Establishment_establishments');
  await screen.findByText('Carregar nessa área', { includeHiddenElements: true });
  await waitFor(() => expect(location.getPosition).toHaveBeenCalled());
  expect(await searches()).toHaveLength(0);

  goOn();
  await act(async () => {
    await new Promise((settled) => setTimeout(settled, 300));
    tell({ latitude: -22.93, longitude: -43.17, accuracy: 10 });
    await new Promise((settled) => setTimeout(settled, 500));
  });
  await waitFor(async () => expect(await searches()).toHaveLength(1));
  expect(JSON.stringify(await searches())).not.toContain('-22.93');
});
