import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { location, type Position } from '@/platform/location';
import { renderSignedIn } from '../../../../test/renderSignedIn';

test('a position that comes late leaves the map to whoever uses it already', async () => {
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
  const load = await screen.findByText('Carregar nessa área', { includeHiddenElements: true });
  await waitFor(() => expect(location.getPosition).toHaveBeenCalled());
  expect(await searches()).toHaveLength(0);

  fireEvent.press(load);
  await waitFor(async () => expect(await searches()).toHaveLength(1));
  await act(async () => {
    tell({ latitude: -22.93, longitude: -43.17, accuracy: 10 });
    await new Promise((settled) => setTimeout(settled, 500));
  });
  expect(await searches()).toHaveLength(1);
});
