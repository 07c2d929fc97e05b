import { isDialog, type Screen, type ViewNode, withAllInside } from './Screen';
import { isScreen } from './views/screens';

/** The views that a person sees: of each stack of screens the uppermost one, with what shows through. */
export function inFront(views: ViewNode[]): ViewNode[] {
  const seen: ViewNode[] = [];
  const add = (view: ViewNode) => {
    if (isAway(view)) return;
    seen.push(view);
    frontOf(view).forEach(add);
  };
  views.forEach(add);
  return seen;
}

function isAway({ name, props }: ViewNode): boolean {
  return (
    (/HeaderConfig/.test(name) && props.hidden === true) ||
    (/ModalHostView/.test(name) && props.visible === false) ||
    props.activityState === 0 ||
    props.display === 'none'
  );
}

function frontOf({ name, children }: ViewNode): ViewNode[] {
  if (!/ScreenStack$/.test(name)) return children;
  const screens = children.filter(isScreen);
  const top = screens.findLastIndex(({ props }) => props.stackPresentation !== 'transparentModal');
  return screens.slice(Math.max(0, top));
}

/** Whether a press reaches the view: an open dialog takes all that is meant for what lies below. */
export function isWithinReach(screen: Screen, view: ViewNode): boolean {
  const dialog = inFront(screen.roots()).findLast(isDialog);
  return !dialog || withAllInside(dialog).some(({ tag }) => tag === view.tag);
}
