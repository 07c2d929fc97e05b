/*
 * Compares the dialogs of each commit with those of the commit before, and tells the app which
 * have opened or closed. It also marks their beginning and end in the phone's presentation.
 */
import type { Phone } from '../Phone';
import { isDialog, type Screen, textOf, type ViewNode, withAllInside } from '../Screen';

/** How long a dialog takes to close. */
const LEAVING = 300;

/** Sends the events of React Native's modals when they have opened or closed. */
export function showDialogs(phone: Phone, screen: Screen): void {
  const { clock, presentation } = phone;
  let before: ViewNode[] = [];
  screen.onCommit((views) => {
    const shown = views.filter(isDialog);
    const isAmong = (list: ViewNode[]) => (view: ViewNode) =>
      list.some(({ tag }) => tag === view.tag);
    // Compares tags, so a dialog that was merely rendered again counts as the same one.
    const gone = before.filter((view) => !isAmong(shown)(view));
    const come = shown.filter((view) => !isAmong(before)(view));
    before = shown;

    for (const view of gone) {
      presentation.end(nameOf(view));
      clock.start(() => screen.tell(view, 'topDismiss'), LEAVING);
    }
    for (const view of come) {
      presentation.begin(nameOf(view));
      // Leaves out dialogs that contain the new one. If A is open and B comes beside it, an iPhone
      // complains, but not if B is inside A.
      const others = shown.filter(
        (other) => !withAllInside(other).some(({ tag }) => tag === view.tag),
      );
      if (phone.platform === 'ios' && others.length > 0 && !isAmong(come)(others[0] ?? view)) {
        phone.complain(`An iPhone never shows ${nameOf(view)}, which comes beside another dialog`);
      }
      clock.start(() => screen.tell(view, 'topShow'), 0);
    }
  });
}

const nameOf = (view: ViewNode) => `the dialog "${textOf(view).slice(0, 60)}"`;
