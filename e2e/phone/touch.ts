import type { Screen, ViewNode } from './Screen';
import { isMap, isPin } from './views/maps';

/** Touches the view with a finger and lifts the finger again. */
export function press(screen: Screen, view: ViewNode, now: number): void {
  if (isPin(view)) pressPin(screen, view);
  else if (/Switch/.test(view.name)) {
    const { on, value = on } = view.props;
    screen.tell(view, 'topChange', { value: !value });
  } else tap(screen, view, now);
}

function tap(screen: Screen, view: ViewNode, now: number): void {
  const point = { pageX: 10, pageY: 10, locationX: 1, locationY: 1 };
  const touch = { ...point, identifier: 0, target: view.tag, timestamp: now, force: 1 };
  const event = { ...touch, changedTouches: [touch] };
  screen.tell(view, 'topTouchStart', { ...event, touches: [touch] });
  screen.tell(view, 'topTouchEnd', { ...event, touches: [] });
}

/** Presses a pin. The library also reports this press as a press on the map. */
function pressPin(screen: Screen, pin: ViewNode): void {
  const press = { action: 'marker-press', id: 'pin', coordinate: pin.props.coordinate };
  screen.tell(pin, 'topPress', press);
  const map = screen.views().find(isMap);
  if (map) screen.tell(map, 'topPress', press);
}
