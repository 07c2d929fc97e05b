/*
 * Plays the native side of maps: it reports that a map is ready, and answers the app's camera
 * commands with the region reached. Both ways of moving go through moveTo, which remembers a
 * region for each map.
 */
import type { Phone } from '../Phone';
import type { Screen, ViewNode } from '../Screen';
import { onArrival } from '.';

type Place = { latitude: number; longitude: number };
type Region = Place & { latitudeDelta: number; longitudeDelta: number };

export const isMap = ({ name }: ViewNode): boolean => /^(AIR|RNMaps).*Map(View)?$/.test(name);
export const isPin = ({ name }: ViewNode): boolean => /^(AIR|RNMaps).*Marker$/.test(name);

/** How long a map takes to get ready or to move. */
const MOVING = 60;

/** Lets maps report when they are ready, and where they are after each move. */
export function moveMaps(phone: Phone, screen: Screen): void {
  const regions = new Map<number, Region>();
  const moveTo = (map: ViewNode, region: Region) => {
    // Stored before the move ends, so a camera command that follows at once starts from the new
    // region.
    regions.set(map.tag, region);
    phone.clock.start(() => {
      const details = { region, isGesture: false, continuous: false };
      screen.tell(map, 'topRegionChangeComplete', details);
    }, MOVING);
  };

  onArrival(
    phone,
    screen,
    isMap,
    (map) => {
      screen.tell(map, 'topMapReady');
      const { initialRegion } = map.props;
      if (isRegion(initialRegion)) moveTo(map, initialRegion);
    },
    MOVING,
  );

  screen.onCommand((map, name, [given]) => {
    if (!isMap(map)) return;
    const target: unknown = typeof given === 'string' ? JSON.parse(given) : given;
    if (name === 'animateToRegion' && isRegion(target)) moveTo(map, target);
    const before = regions.get(map.tag);
    // Changes only the centre and keeps the deltas, and so the zoom. Object() lets a missing
    // target pass, which repeats the region from before.
    if (name === 'animateCamera' && before) moveTo(map, { ...before, ...Object(target).center });
  });
}

const isRegion = (value: unknown): value is Region =>
  typeof value === 'object' && value !== null && 'latitudeDelta' in value;
