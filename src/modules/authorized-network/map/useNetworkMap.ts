import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, type LayoutChangeEvent } from 'react-native';
import type { Coordinates, MapHandle, Region } from '@/platform/map';
import type { Establishment, FilterChoice } from '@/records/establishment';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFindEstablishments } from '@/services/establishments';
import { useNavigation, useWhenReady } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { debounce, useLatest } from '@/services/timing';
import { useEstablishments } from '../favourites/changes';
import { authorizedNetworkMapConfig, searchArea, shownRegion } from './searchArea';
import { useRoomForDetails } from './useRoomForDetails';
import { useUserPosition } from './useUserPosition';

/** The map's search results, which another screen shows as a list. */
type Results = { establishments: readonly Establishment[]; distanceInKm: string };

/**
 * The state and actions of both interfaces' maps. A map first searches around the user, or around its own
 * centre if the position is unknown. After that it searches only when the user asks for it. `openList`
 * opens the screen with the results.
 */
export function useNetworkMap(openList: (results: Results) => void) {
  const map = useRef<MapHandle>(null);
  const [{ beneficiary }] = useBeneficiaryService();
  const cardNumber = beneficiary.activeCard?.number;
  const { addError, removeErrors } = useStatus();
  const { update } = useNavigation();
  const find = useFindEstablishments();
  const [establishments, setEstablishments] = useEstablishments([]);
  const [region, setRegion] = useState<Region>();
  const shown = region ?? authorizedNetworkMapConfig.initialRegion;
  const [filter, setFilter] = useState<FilterChoice>();
  const [selectedId, select] = useState<string>();
  const [isReady, setIsReady] = useState(false);
  const [outcome, setOutcome] = useState<'none' | 'searching' | 'found' | 'failed'>('none');
  const [searched, setSearched] = useState<Coordinates>(shown);
  const { wantedRegion, makeRoom, moveBack } = useRoomForDetails(map, shown);
  const { distanceInKm, longitudeDelta } = searchArea(filter);

  const latestSearch = useLatest(async ({ latitude, longitude }: Coordinates, name?: string) => {
    map.current?.moveTo(shownRegion({ latitude, longitude }, filter));
    setEstablishments([]);
    setSearched({ latitude, longitude });
    const found = await find({
      ...filter,
      cardNumber,
      distanceInKm,
      name: name ?? null,
      latitude: String(latitude),
      longitude: String(longitude),
    });
    if (!found) return;
    const { establishments } = found;
    setOutcome(establishments ? 'found' : 'failed');
    if (!establishments) return addError({ message: SEARCH_FAILED });
    setEstablishments(establishments);
    // The list may be open already if the phone has found the user's position late.
    update('authorized-network/close-to-me', { establishments, distanceInKm });
    update('authorized-network/close-to-me-vorna', { establishments, distanceInKm });
  });
  // Of several quick requests only the last one is sent, with the card and filter of that moment.
  const [schedule] = useState(() =>
    debounce((point: Coordinates, name?: string) => void latestSearch.current(point, name), 250),
  );
  useEffect(() => schedule.cancel, [schedule]);
  const lastName = useRef<string>(undefined);
  const search = useCallback(
    (point: Coordinates, name?: string) => {
      lastName.current = name;
      setOutcome('searching');
      schedule(point, name);
    },
    [schedule],
  );

  /** The map's centre while it waits for the user's position. Undefined once the user has chosen a place. */
  const waitsAt = useRef<Coordinates>(undefined);
  const { position, locate, renew, isAwaited, ...refusal } = useUserPosition({
    onAsk() {
      if (!selectedId) waitsAt.current = shown;
    },
    onPosition(found) {
      if (!waitsAt.current || !isNear(shown, waitsAt.current, longitudeDelta / 8)) return;
      // Repeats what the user has searched for meanwhile, also on the screen that lists it.
      if (cardNumber || outcome !== 'none') search(found, lastName.current);
      else map.current?.moveTo(shownRegion(found, filter));
      update('authorized-network/search', { coordinates: found });
      update('authorized-network/search-vorna', { coordinates: found });
    },
  });
  const isFirstSearchDue = outcome === 'none' && Boolean(cardNumber);
  useEffect(() => {
    if (isFirstSearchDue && !isAwaited && region) search(region);
  }, [isFirstSearchDue, isAwaited, region, search]);

  function searchHere(name?: string) {
    removeErrors();
    select(undefined);
    search(wantedRegion(), name);
  }

  const isSearching = outcome === 'searching';
  const [waitForList, isListAwaited] = useWhenReady(!isSearching && !isFirstSearchDue, () => {
    if (outcome !== 'failed') openList({ establishments, distanceInKm });
  });

  const selectPin = useCallback((id: string) => {
    Keyboard.dismiss();
    waitsAt.current = undefined;
    select(id);
  }, []);
  const selected = establishments.find(({ id }) => id === selectedId);

  const [detailsHeight, setDetailsHeight] = useState(0);
  const uncoverPin = useLatest(() => {
    if (selected?.latitude != null) makeRoom(selected.latitude, detailsHeight);
  });
  useEffect(() => {
    if (selectedId && detailsHeight) uncoverPin.current();
  }, [selectedId, detailsHeight, uncoverPin]);

  function closeDetails() {
    select(undefined);
    setDetailsHeight(0);
    // The map needs a moment to move back, but a search for a typed name may begin at once.
    if (region) setRegion(wantedRegion());
    moveBack();
  }

  return {
    /** The properties of `MapView`. */
    view: {
      ref: map,
      initialRegion: authorizedNetworkMapConfig.initialRegion,
      showsUserLocation: true,
      onReady: () => setIsReady(true),
      onRegionChange: setRegion,
    },
    /** The region in which a search by name looks. Undefined until the map has reported its region. */
    region: region && wantedRegion(),
    cardNumber,
    isReady,
    /** Whether the map can't be used now. */
    isBusy: !isReady || isSearching || isListAwaited,
    hasFailed: outcome === 'failed',
    /** Whether the last search found nothing, and the map still shows the place of that search. */
    isEmpty:
      outcome === 'found' &&
      establishments.length === 0 &&
      isNear(shown, searched, longitudeDelta / 4),
    filter,
    selected,
    /** The properties of `NetworkPins`. */
    pins: { establishments, region: shown, selected, onPress: selectPin },
    /** For the view that holds the details: their height tells how far to move the map for the pin. */
    measureDetails: ({ nativeEvent }: LayoutChangeEvent) =>
      setDetailsHeight(nativeEvent.layout.height),
    closeDetails,
    /** Searches for a name around the place that the map shows. */
    searchHere,
    /** Searches the area that the user has chosen. The user's position no longer matters then. */
    searchArea() {
      waitsAt.current = undefined;
      searchHere();
    },
    /** Opens the list of the results. If a search is under way, the list opens when it ends. */
    showList() {
      closeDetails();
      if (outcome === 'failed') searchHere();
      waitForList();
    },
    applyFilter(choice: FilterChoice | undefined) {
      setFilter(choice);
      searchHere();
    },
    async goToUserLocation() {
      const known = position.current;
      if (!known) return locate();
      map.current?.centerOn(known);
      const now = await renew();
      if (now && !isNear(now, known, NEARBY)) map.current?.centerOn(now);
    },
    ...refusal,
  };
}

/** Whether two points are less than this many degrees apart. */
const isNear = (one: Coordinates, other: Coordinates, degrees: number) =>
  Math.abs(one.latitude - other.latitude) < degrees &&
  Math.abs(one.longitude - other.longitude) < degrees;

/** About fifty metres, in degrees. The map doesn't move for less. */
const NEARBY = 0.0005;

const SEARCH_FAILED =
  'Não foi possível localizar suas redes credenciadas no momento. Por favor, tente novamente mais tarde.';
