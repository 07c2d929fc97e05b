import type { Phone } from '../Phone';
import type { Screen, ViewNode } from '../Screen';
import { onArrival } from '.';

/** Time enough for a screen or a sheet to come or go. */
export const TRANSITION = 350;

export const isScreen = ({ name }: ViewNode): boolean => /^RNS(Modal)?Screen$/.test(name);

/** A screen tells when it has come. */
export function showScreens(phone: Phone, screen: Screen): void {
  onArrival(phone, screen, isScreen, (view) => screen.tell(view, 'topWillAppear'));
  onArrival(phone, screen, isScreen, (view) => screen.tell(view, 'topAppear'), TRANSITION);
}
