import type { Phone } from '../Phone';
import type { Screen, ViewNode } from '../Screen';
import { onArrival } from '.';

/** Gives each view the size of a line or of a screen. Without a size, lists would show nothing. */
export function measure(phone: Phone, screen: Screen): void {
  onArrival(
    phone,
    screen,
    ({ props }) => Boolean(props.onLayout),
    (view) => {
      const height = isTall(view) ? 700 : 48;
      screen.tell(view, 'topLayout', { layout: { x: 0, y: 0, width: 390, height } });
    },
  );
}

function isTall({ name, props }: ViewNode): boolean {
  const { flex, flexGrow, top, bottom } = props;
  return /Scroll|Screen|Map/.test(name) || Boolean(flex || flexGrow) || (top === 0 && bottom === 0);
}
