import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, type LayoutChangeEvent } from 'react-native';
import type { Coordinates, MapHandle, Region } from '@/platform/map';
import type { FilterChoice } from '@/records/establishment';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFindEstablishments } from '@/services/establishments';
import { useStatus } from '@/services/status';
import { debounce, useLatest } from '@/services/timing';
import { useEstablishments } from '../favourites/changes';
import { authorizedNetworkMapConfig, searchArea, shownRegion } from './searchArea';
import { useRoomForDetails } from './useRoomForDetails';
import { useUserPosition } from './useUserPosition';

/**
 * The state and actions of both interfaces' maps. A map first searches around the user, or around its own
 * centre if the position is unknown. After that it searches only when the user asks for it.
 */
export function useNetworkMap() {
  const map = useRef<MapHandle>(null);
  const [{ beneficiary }] = useBeneficiaryService();
  const cardNumber = beneficiary.activeCard?.number;
  const { addError, removeErrors } = useStatus();
  const find = useFindEstablishments();
  const [establishments, setEstablishments] = useEstablishments([]);
  const [region, setRegion] = useState<Region>();
  const shown = region ?? authorizedNetworkMapConfig.initialRegion;
  const [filter, setFilter] = useState<FilterChoice>();
  const [selectedId, select] = useState<string>();
  const [isReady, setIsReady] = useState(false);
  const [outcome, setOutcome] = useState<'none' | 'searching' | 'found' | 'failed'>('none');
  const [searched, setSearched] = useState<Coordinates>(shown);
  /** The map's centre while it waits for the user's position. Undefined once the user has done something. */
  const waitsAt = useRef<Coordinates>(undefined);
  const { wantedRegion, makeRoom, moveBack } = useRoomForDetails(map, shown);
  const { distanceInKm, longitudeDelta } = searchArea(filter);

  async function search(point: Coordinates, name: string | null) {
    const { latitude, longitude } = point;
    map.current?.moveTo(shownRegion({ latitude, longitude }, filter));
    setEstablishments([]);
    setSearched({ latitude, longitude });
    setOutcome('searching');
    const found = await find({
      ...filter,
      cardNumber,
      distanceInKm,
      name,
      latitude: String(latitude),
      longitude: String(longitude),
    });
    if (!found) return;
    setOutcome(found.establishments ? 'found' : 'failed');
    if (found.establishments) setEstablishments(found.establishments);
    else addError({ message: SEARCH_FAILED });
  }
  const latestSearch = useLatest(search);
  // Of several quick requests only the last one is sent, with the card and filter of that moment.
  const [schedule] = useState(() =>
    debounce((point: Coordinates, name: string | null = null) => {
      void latestSearch.current(point, name);
    }, 250),
  );
  useEffect(() => schedule.cancel, [schedule]);

  const hasBegun = useRef(false);
  const { position, locate, renew, isAwaited, ...refusal } = useUserPosition({
    onAsk() {
      waitsAt.current = shown;
    },
    onPosition(found) {
      if (!waitsAt.current || !isNear(shown, waitsAt.current, longitudeDelta / 8)) return;
      hasBegun.current = Boolean(cardNumber);
      if (cardNumber) schedule(found);
      else map.current?.moveTo(shownRegion(found, filter));
    },
  });
  useEffect(() => {
    if (hasBegun.current || isAwaited || !region || !cardNumber) return;
    hasBegun.current = true;
    schedule(region);
  }, [isAwaited, region, cardNumber, schedule]);

  function searchHere(name?: string) {
    waitsAt.current = undefined;
    hasBegun.current = true;
    removeErrors();
    select(undefined);
    schedule(wantedRegion(), name);
  }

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
    establishments,
    cardNumber,
    isReady,
    isSearching: outcome === 'searching',
    hasFailed: outcome === 'failed',
    /** Whether the last search found nothing, and the map still shows the place of that search. */
    isEmpty:
      outcome === 'found' &&
      establishments.length === 0 &&
      isNear(shown, searched, longitudeDelta / 4),
    filter,
    distanceInKm,
    selected,
    /** The properties of `NetworkPins`. */
    pins: { establishments, region: shown, selected, onPress: selectPin },
    /** For the view that holds the details: their height tells how far to move the map for the pin. */
    measureDetails: ({ nativeEvent }: LayoutChangeEvent) =>
      setDetailsHeight(nativeEvent.layout.height),
    closeDetails() {
      select(undefined);
      setDetailsHeight(0);
      moveBack();
    },
    searchHere,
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
