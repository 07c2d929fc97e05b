import { HOME_SCREEN } from './home';
import { HOME_VORNA_BENEFITS_SCREEN } from './home-vorna-benefits';

const tabsOf = (home: Readonly<Record<string, string>>) => new Set(Object.values(home));
const newTabs = tabsOf(HOME_VORNA_BENEFITS_SCREEN);
const oldTabs = tabsOf(HOME_SCREEN);

/** The stack of a screen: the first part of the screen's name, except for the tabs of the two homes. */
export function stackOf(screen: string): string {
  if (newTabs.has(screen)) return 'home-vorna-benefits';
  if (oldTabs.has(screen)) return 'home';
  return screen.split('/')[0] ?? screen;
}
