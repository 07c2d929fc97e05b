/*
 * Tests the map screen inside the signed-in app, above all what happens when the phone finds the
 * user late. `openMap` holds the position back, the test acts as the user, and `tell` then
 * delivers it. The requests recorded by the sandbox show which searches were really sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { location, type Position } from '@/platform/location';
import { MapView } from '@/platform/map';
import { permissions } from '@/platform/permissions';
import { wait } from '@/services/timing';
import { renderSignedIn } from '../../../../test/renderSignedIn';

/**
 * Over 0.04 degrees from the map's first centre, while the hook accepts a late position only
 * within about 0.005 of the place where it began to wait.
 */
const elsewhere = { latitude: -23.6, longitude: -46.7, latitudeDelta: 0.05, longitudeDelta: 0.04 };
const found = { latitude: -23.5614, longitude: -46.6559, accuracy: 10 };

afterEach(() => jest.restoreAllMocks());

/** Opens the map. The phone finds the user's position when `tell` is called. */
async function openMap() {
  let tell = (_: Position) => undefined as unknown;
  jest.spyOn(location, 'getPosition').mockReturnValue(
    new Promise((resolve) => {
      // The promise runs this function at once, so `tell` is the real resolver before the screen
      // opens.
      tell = resolve;
    }),
  );
  const { sandbox } = await renderSignedIn('ana.moreira@example.com', {
    name: 'authorized-network',
    params: { screen: 'authorized-network/map-vorna' },
  });
  const searches = async () =>
    (await sandbox.requests('Establishment_establishments')).map(
      ({ variables }) => Object(variables).filter,
    );
  // The button appears only when the map is ready, and it lies in a view hidden from
  // accessibility.
  await screen.findByText('Carregar nessa área', { includeHiddenElements: true });
  await waitFor(() => expect(location.getPosition).toHaveBeenCalled());
  // The first search waits for the position, so nothing may have been sent yet.
  expect(await searches()).toHaveLength(0);
  return { searches, tell: () => act(() => tell(found)) };
}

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
  const { searches, tell } = await openMap();
  goOn();
  // Longer than the 250 ms by which the hook delays a search, so a requested one has gone out
  // before the position comes.
  await act(() => wait(300));
  await tell();
  await act(() => wait(500));
  expect(await searches()).toHaveLength(1);
  expect(JSON.stringify(await searches())).not.toContain(String(found.latitude));
});

test.each([
  [
    'by a filter',
    () => {
      fireEvent.press(screen.getByLabelText('abrir opções de filtro'));
      fireEvent.press(screen.getByText('Manipulação'));
      fireEvent.press(screen.getByText('Ver resultados'));
    },
    { isChemist: true, distanceInKm: '15' },
  ],
  [
    'by a name',
    () => {
      const field = screen.getByPlaceholderText('Buscar');
      fireEvent.changeText(field, 'panvel');
      fireEvent(field, 'submitEditing', { nativeEvent: { text: 'panvel' } });
    },
    { name: 'panvel', distanceInKm: '1' },
  ],
])(
  'what the user has looked for %s is searched again at the late position',
  async (_, look, wanted) => {
    const { searches, tell } = await openMap();
    look();
    await waitFor(async () =>
      expect(await searches()).toContainEqual(expect.objectContaining(wanted)),
    );
    await tell();
    // The filter or name must come back unchanged, now with the found latitude, which is sent as
    // text.
    const there = { ...wanted, latitude: String(found.latitude) };
    await waitFor(async () =>
      expect(await searches()).toEqual(expect.arrayContaining([expect.objectContaining(there)])),
    );
  },
);

test('the list of results waits for the first search', async () => {
  const { tell } = await openMap();
  fireEvent.press(screen.getByLabelText('Redes Credenciadas'));
  await act(() => wait(300));
  expect(screen.queryByText('Redes credenciadas')).toBeNull();
  await tell();
  expect(await screen.findByText('Redes credenciadas')).toBeTruthy();
  expect(await screen.findByLabelText(/^DROGAL. Endereço AVENIDA PAULISTA/)).toBeTruthy();
});

test('the chosen pharmacy stays when the user comes back from the way to it', async () => {
  // Without the permission, coming back to the app would not ask for the position again.
  await permissions.request(['location']);
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  const { searches, tell } = await openMap();
  fireEvent.press(screen.getByText('Carregar nessa área', { includeHiddenElements: true }));
  fireEvent.press(
    await screen.findByLabelText('Botica Joao Mendes', { includeHiddenElements: true }),
  );
  await screen.findByText('Traçar rota');
  // Plays the return to the app. The position is still unknown, so the hook asks again, but with a
  // pin selected it doesn't wait for the answer to move the map.
  await act(async () => {
    for (const tellState of listeners) tellState('active');
    await wait(100);
  });
  await tell();
  await act(() => wait(500));
  expect(screen.getByText('Traçar rota')).toBeTruthy();
  // The late position must not start a second search, which would empty the results and so close
  // the details.
  expect(await searches()).toHaveLength(1);
});
