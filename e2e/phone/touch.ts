import type { Screen, ViewNode } from './Screen';
import { isMap, isPin } from './views/maps';

/**
 * Touches the view with a finger and lifts the finger again. Gives false if the app has ignored the tap,
 * as it does with the second of two quick taps.
 */
export function press(screen: Screen, view: ViewNode, now: number): boolean {
  if (isPin(view)) pressPin(screen, view);
  else if (/Switch/.test(view.name)) {
    const { on, value = on } = view.props;
    screen.tell(view, 'topChange', { value: !value });
  } else return tap(screen, view, now);
  return true;
}

function tap(screen: Screen, view: ViewNode, now: number): boolean {
  const point = { pageX: 10, pageY: 10, locationX: 1, locationY: 1 };
  const touch = { ...point, identifier: 0, target: view.tag, timestamp: now, force: 1 };
  const event = { ...touch, changedTouches: [touch] };
  screen.tell(view, 'topTouchStart', { ...event, touches: [touch] });
  const isTaken = screen.responder?.props.testID !== 'tapGuard';
  screen.tell(view, 'topTouchEnd', { ...event, touches: [] });
  return isTaken;
}

/** Presses a pin. The library also reports this press as a press on the map. */
function pressPin(screen: Screen, pin: ViewNode): void {
  const press = { action: 'marker-press', id: 'pin', coordinate: pin.props.coordinate };
  screen.tell(pin, 'topPress', press);
  const map = screen.views().find(isMap);
  if (map) screen.tell(map, 'topPress', press);
}
