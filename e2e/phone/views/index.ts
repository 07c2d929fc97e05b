/*
 * Connects the simulated behaviour of native views to a screen, and offers the helper with which
 * several of them wait for new views.
 */
import type { Phone } from '../Phone';
import type { Screen, ViewNode } from '../Screen';
import { readCodes } from './cameras';
import { showDialogs } from './dialogs';
import { openDocuments } from './documents';
import { measure } from './layout';
import { moveMaps } from './maps';
import { showScreens } from './screens';

/** Starts everything that native views do by themselves. */
export function connectViews(phone: Phone, screen: Screen): void {
  const behaviours = [measure, showScreens, showDialogs, readCodes, moveMaps, openDocuments];
  for (const connect of behaviours) connect(phone, screen);
}

/** Calls `greet` once for each new view that `isMeant` accepts, after the delay. */
export function onArrival(
  { clock }: Phone,
  screen: Screen,
  isMeant: (view: ViewNode) => boolean,
  greet: (view: ViewNode) => void,
  delay = 0,
): void {
  const known = new Set<number>();
  screen.onCommit((views) => {
    for (const view of views) {
      // A view that isn't accepted stays unknown, so it is tested again at the next commit.
      if (known.has(view.tag) || !isMeant(view)) continue;
      known.add(view.tag);
      clock.start(() => {
        // The view may have changed or gone during the delay, so its current form is greeted, or
        // none.
        const current = screen.current(view);
        if (current) greet(current);
      }, delay);
    }
  });
}
