import { FROM_PUSH, notificationConfig } from '@/routes';

/** A stack and its screen, in the form that navigation states and `CommonActions.navigate` use. */
type MessageTarget = { name: string; params: { screen: string; params?: object } };

type Message = { title?: string; description?: string; link?: string | null };

/** The stack of each screen that a message may open, by the screen's name. */
const openable = new Map<string, string>(
  Object.entries(FROM_PUSH).flatMap(([stack, screens]) =>
    Object.entries(screens)
      .filter(([, isOpenable]) => isOpenable)
      .map(([screen]): [string, string] => [screen, stack]),
  ),
);

/** Messages without a screen use these names. */
const NOWHERE = ['', 'NO_ROUTE', 'DEFAULT'];

/** Whether a message names a screen. The screen may be unknown, or not allowed for messages. */
export const namesScreen = (screen: string | null | undefined): screen is string =>
  !NOWHERE.includes(screen ?? '');

/** The screen that a message names. Undefined if it names no screen or may not open the screen. */
export function screenTarget(screen: string | null | undefined): MessageTarget | undefined {
  const name = screen && openable.get(screen);
  if (!name) return undefined;
  // Without "Home", a new picture would be added to the last purchase that the user has looked at.
  if (name === 'prescription')
    return { name, params: { screen, params: { previousScreen: 'Home' } } };
  return { name, params: { screen } };
}

/** The page that shows a message's text and its link. */
export const presentationTarget = (message: Message): MessageTarget => ({
  name: notificationConfig.frontEndUrl,
  params: { screen: 'notification/notifications-presentation', params: message },
});
