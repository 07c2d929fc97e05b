import { FROM_PUSH, notificationConfig } from '@/routes';

/** A stack and what it shows, as a navigation state or `CommonActions.navigate` takes it. */
type MessageTarget = { name: string; params: { screen: string; params?: object } };

type Message = { title?: string; description?: string; link?: string | null };

/** Each screen that a message may open, and its stack. */
const openable = new Map<string, string>(
  Object.entries(FROM_PUSH).flatMap(([stack, screens]) =>
    Object.entries(screens)
      .filter(([, isOpenable]) => isOpenable)
      .map(([screen]): [string, string] => [screen, stack]),
  ),
);

/** Names that stand for none. */
const NOWHERE = ['', 'NO_ROUTE', 'DEFAULT'];

/** Whether a message names a screen at all; it may be one that no message can open. */
export const namesScreen = (screen: string | null | undefined): screen is string =>
  !NOWHERE.includes(screen ?? '');

/** The screen that a message names; nothing when it names none, or one that is not for it to open. */
export function screenTarget(screen: string | null | undefined): MessageTarget | undefined {
  const name = screen && openable.get(screen);
  if (!name) return undefined;
  // As a home opens them: a picture would else join the purchase that was looked at last.
  if (name === 'prescription')
    return { name, params: { screen, params: { previousScreen: 'Home' } } };
  return { name, params: { screen } };
}

/** The page that shows a message's text and its link. */
export const presentationTarget = (message: Message): MessageTarget => ({
  name: notificationConfig.frontEndUrl,
  params: { screen: 'notification/notifications-presentation', params: message },
});
