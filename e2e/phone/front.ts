import { isDialog, type Screen, type ViewNode, withAllInside } from './Screen';
import { isScreen } from './views/screens';

/** The visible views: of each stack the top screen, and screens below it if the top one is transparent. */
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

/** Whether the view can be pressed. An open dialog blocks all views below it. */
export function isWithinReach(screen: Screen, view: ViewNode): boolean {
  const dialog = inFront(screen.roots()).findLast(isDialog);
  return !dialog || withAllInside(dialog).some(({ tag }) => tag === view.tag);
}
