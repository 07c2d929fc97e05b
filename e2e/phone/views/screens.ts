import type { Phone } from '../Phone';
import type { Screen, ViewNode } from '../Screen';
import { onArrival } from '.';

/** How long screens and sheets take to open or close. */
export const TRANSITION = 350;

export const isScreen = ({ name }: ViewNode): boolean => /^RNS(Modal)?Screen$/.test(name);

/** Lets each screen report when it has opened. */
export function showScreens(phone: Phone, screen: Screen): void {
  onArrival(phone, screen, isScreen, (view) => screen.tell(view, 'topWillAppear'));
  onArrival(phone, screen, isScreen, (view) => screen.tell(view, 'topAppear'), TRANSITION);
}
