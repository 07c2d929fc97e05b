/*
 * Wraps a Leaflet map in a small object whose methods move it, add pins, show the user and close
 * it. Pins and the user's dot are both markers made by one inner function, which returns an
 * element for the caller to fill or style. The ground is drawn tile by tile on canvases. Movements
 * and presses go out through the two listeners until the map is closed, after which the object
 * must not be used.
 */
import { map as createMap, DomEvent, divIcon, GridLayer, latLngBounds, marker } from 'leaflet';
import { permissions } from '@/platform/permissions';
import { simulatedDevice } from '@/platform/simulated-device';
import { drawGround } from './ground';
import { addSheet } from './sheet';
import type { Coordinates, Region } from './types';

export type OpenedMap = ReturnType<typeof openMap>;

type Listeners = { onRegionChange: (region: Region) => void; onPress: () => void };

/** Shows a map in the container. Its ground is invented: the sandbox has no maps of the real world. */
export function openMap(container: HTMLElement, start: Region, listeners: Listeners) {
  addSheet();
  // Without zoom steps, a region fills the container as closely as its shape permits, instead of
  // being rounded to a whole zoom level.
  const map = createMap(container, {
    attributionControl: false,
    zoomControl: false,
    zoomSnap: 0,
    minZoom: 4,
    maxZoom: 19,
    keyboard: false,
  });
  // Registered before the first fitBounds, so the starting region is reported too.
  map.on('moveend', () => listeners.onRegionChange(regionOf(map.getBounds())));
  map.on('click', ({ originalEvent: { target } }) => {
    // Presses on a pin also bubble up to the map. They are recognized by the button role that the
    // pin's content has.
    if (!(target instanceof Element && target.closest('[role="button"]'))) listeners.onPress();
  });
  new Ground().addTo(map);
  map.fitBounds(boundsOf(start));

  // Leaflet remembers the container's size and would leave new space empty after a change.
  const resizing = new ResizeObserver(() => map.invalidateSize());
  resizing.observe(container);

  // The icon has no size, so the element's own style decides how it lies around the point.
  function place({ latitude, longitude }: Coordinates, zIndexOffset = 0) {
    const element = document.createElement('div');
    const icon = divIcon({ html: element, className: '', iconSize: [0, 0] });
    const placed = marker([latitude, longitude], {
      icon,
      zIndexOffset,
      interactive: false,
      keyboard: false,
    }).addTo(map);
    return {
      element,
      // Leaflet orders markers by their vertical position; the large offset outweighs that order.
      raise: (isRaised: boolean) => void placed.setZIndexOffset(isRaised ? 10_000 : 0),
      remove: () => void placed.remove(),
    };
  }

  return {
    moveTo: (region: Region) => void map.fitBounds(boundsOf(region)),
    centerOn: ({ latitude, longitude }: Coordinates) => void map.panTo([latitude, longitude]),

    addPin(point: Coordinates) {
      const pin = place(point);
      // A picture 40 wide and 50 high moves 20 left and 50 up, so the middle of its lower edge
      // meets the point. Pointer events are switched on again because the style sheet switches
      // them off for markers.
      pin.element.style.cssText =
        'position: absolute; transform: translate(-50%, -100%); pointer-events: auto';
      // Otherwise a double press on a pin would zoom the map.
      DomEvent.on(pin.element, 'dblclick', DomEvent.stopPropagation);
      return pin;
    },

    /** Shows the phone's position while the app has the permission. Gives a function that stops it. */
    showUser() {
      let shown: { remove(): void } | undefined;
      let isWanted = true;
      async function show() {
        const [status] = await permissions.check(['location']);
        const { position } = await simulatedDevice.getState();
        // From here on nothing is awaited, so overlapping calls can't leave two dots. The old dot
        // also goes when the permission or the position is gone.
        shown?.remove();
        shown = undefined;
        if (!isWanted || status !== 'granted' || !position) return;
        const dot = place(position, -10_000);
        dot.element.style.cssText = userStyle;
        shown = dot;
      }
      void show();
      const unsubscribe = simulatedDevice.subscribe(show);
      return () => {
        isWanted = false;
        unsubscribe();
        shown?.remove();
      };
    },

    close() {
      resizing.disconnect();
      // Nothing is reported any more while the map waits for its removal.
      map.off();
      // Later, because the timer that ends a zoom fails if its map is gone.
      setTimeout(() => map.remove(), ZOOMING);
    },
  };
}

const Ground = GridLayer.extend({
  createTile({ x, y, z }: { x: number; y: number; z: number }) {
    const canvas = document.createElement('canvas');
    const context = canvas.getContext('2d');
    // At a density of 1.5 the canvas has 384 pixels a side, but drawing still uses 256 units.
    const density = Math.min(2, window.devicePixelRatio);
    canvas.width = TILE * density;
    canvas.height = TILE * density;
    context?.scale(density, density);
    // Tile 3, 5 starts at 768, 1280. Positions counted over the whole map let neighbouring tiles
    // join.
    if (context) drawGround(context, { x: x * TILE, y: y * TILE, size: TILE, zoom: z });
    return canvas;
  },
});

const TILE = 256;
const ZOOMING = 500;

const userStyle =
  'position: absolute; width: 14px; height: 14px; margin: -10px; border: 3px solid #fff; border-radius: 50%; background: #1a73e8; box-shadow: 0 0 0 10px rgba(26, 115, 232, 0.16), 0 1px 4px rgba(0, 0, 0, 0.3)';

/**
 * Latitude 50 with a delta of 2 gives the edges 49 and 51.
 */
function boundsOf({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) {
  return latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );
}

function regionOf(bounds: ReturnType<typeof latLngBounds>): Region {
  const { lat: latitude, lng: longitude } = bounds.getCenter();
  return {
    latitude,
    longitude,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}
