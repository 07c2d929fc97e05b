import { type PushMessage, pushMessaging } from '@/platform/push-messaging';
import {
  HOME_SCREEN,
  HOME_VORNA_BENEFITS_SCREEN,
  type InAppState,
  type InAppStates,
  MODULE,
} from '@/routes';
import { within } from '@/services/timing';

/** The message is there at once; the start doesn't hang on it. */
const PATIENCE = 3_000;

type Options = {
  type?: 'default' | 'internal_link' | 'external_link';
  notification?: PushMessage | null;
  isVorna?: boolean;
};

/** Where a home starts: at its first screen, followed by what a push message wants to show. */
export function getInAppState({
  type = 'default',
  notification,
  isVorna = false,
}: Options = {}): InAppState {
  const home = isVorna
    ? ({
        name: MODULE.HOME_VORNA_BENEFITS,
        params: { screen: HOME_VORNA_BENEFITS_SCREEN.HOME_VORNA_BENEFITS_MAIN },
      } as const)
    : ({ name: MODULE.HOME, params: { screen: HOME_SCREEN.HOME_MAIN } } as const);
  if (type === 'default') return { index: 0, routes: [home] };

  const list = { name: 'notification', params: { screen: 'notification/notifications' } };
  const target =
    type === 'internal_link' ? internalTarget(notification) : presentation(notification);
  const params = {
    notification: { uuid: notification?.messageId },
    custom_navigation: { index: 2, routes: [home, list, target] },
  };
  return { index: 0, routes: [{ name: home.name, params: { ...home.params, params } }] };
}

/** Both homes' starting states, from the message whose notification opened the app, if any did. */
export async function loadInitialState(): Promise<InAppStates> {
  const notification = await within(PATIENCE, pushMessaging.getOpeningMessage()).catch(() => null);
  const type = kindOf(notification);
  return {
    initialInAppState: getInAppState({ type, notification }),
    initialInAppStateVorna: getInAppState({ type, notification, isVorna: true }),
  };
}

function kindOf(message: PushMessage | null | undefined) {
  if (!message) return 'default';
  const { screen, link } = message.data ?? {};
  if (screen && screen !== 'NO_ROUTE') return 'internal_link';
  // A message without a link shows its text.
  return link === 'NO_LINK' ? 'default' : 'external_link';
}

function internalTarget(message: PushMessage | null | undefined) {
  const screen = message?.data?.screen ?? '';
  const [name = screen] = screen.split('/');
  return { name, params: { screen } };
}

const presentation = (message: PushMessage | null | undefined) => ({
  name: 'notification',
  params: {
    screen: 'notification/notifications-presentation',
    params: {
      title: message?.notification?.title,
      description: message?.notification?.body,
      link: message?.data?.link,
    },
  },
});
