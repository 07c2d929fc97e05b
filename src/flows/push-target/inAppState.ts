import type { PushMessage } from '@/records/pushMessage';
import { type InAppState, notificationConfig } from '@/routes';
import { namesScreen, presentationTarget, screenTarget } from './target';

type Options = { notification?: PushMessage | null; isVorna?: boolean };

/** Where a home starts: at its first screen. A push message can add a screen that opens after it. */
export function getInAppState({ notification, isVorna = false }: Options = {}): InAppState {
  const home = isVorna
    ? ({
        name: 'home-vorna-benefits',
        params: { screen: 'home-vorna-benefits/main' },
      } as const)
    : ({ name: 'home', params: { screen: 'home/main' } } as const);
  const target = notification && targetOf(notification);
  if (!target) return { index: 0, routes: [home] };

  const list = {
    name: notificationConfig.frontEndUrl,
    params: { screen: 'notification/notifications' },
  };
  const isList = target.params.screen === list.params.screen;
  const routes = isList ? [home, list] : [home, list, target];
  const params = {
    notification: { uuid: notification.messageId },
    custom_navigation: { index: routes.length - 1, routes },
  };
  return { index: 0, routes: [{ name: home.name, params: { ...home.params, params } }] };
}

/** The screen that a message leads to. If the message names no screen, a page shows its text. */
function targetOf({ data, notification }: PushMessage) {
  const { screen, link } = data ?? {};
  if (namesScreen(screen)) return screenTarget(screen);
  if (link === 'NO_LINK') return undefined;
  return presentationTarget({ title: notification?.title, description: notification?.body, link });
}
