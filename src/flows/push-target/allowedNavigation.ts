import type { PushTarget } from '@/routes';
import { isOpenableLink, isOpenableScreen } from './openable';

export type PushNavigation = NonNullable<PushTarget['custom_navigation']>;

const PRESENTATION = 'notification/notifications-presentation';

/**
 * What a push message wants to open, as far as it may: nothing when its screen is not for it to
 * open, and a message's text without its link when the link is no web page.
 */
export function allowedNavigation(navigation: PushNavigation): PushNavigation | undefined {
  const target = navigation.routes.at(-1);
  const screen = target?.params?.screen;
  if (!target || !screen) return undefined;
  const withParams = (params: object) => ({
    ...navigation,
    routes: [...navigation.routes.slice(0, -1), { ...target, params: { screen, params } }],
  });

  if (screen === PRESENTATION) {
    const { link, ...text }: { link?: unknown } = { ...target.params?.params };
    return withParams(typeof link === 'string' && isOpenableLink(link) ? { ...text, link } : text);
  }
  if (!isOpenableScreen(screen)) return undefined;
  // As a home opens them: a picture would else join the purchase that was looked at last.
  if (screen.startsWith('prescription/')) return withParams({ previousScreen: 'Home' });
  return navigation;
}
