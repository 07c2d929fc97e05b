/*
 * Shares the phone's notification lists through a React context, as a pair of state and actions.
 * Whenever the device list or the card number changes, an effect filters the card's items and its
 * unread ones out of the device list. The card number stays private to the provider, which clears
 * it and the card's lists on a session reset but keeps the device list.
 */
import {
  createContext,
  type PropsWithChildren,
  use,
  useCallback,
  useEffect,
  useMemo,
  useState,
} from 'react';
import { useSessionReset } from '@/services/session-reset';
import type { NotificationItem, NotificationsState, NotificationsStateActions } from './types';

/** All notifications on the phone, the notifications of the user's card, and the unread ones of that card. */
export const useNotificationsState = () => use(NotificationsStateContext);

const none: readonly NotificationItem[] = [];

export function NotificationsStateProvider({ children }: PropsWithChildren) {
  const [allDeviceNotifications, setDevice] = useState(none);
  const [userNotifications, setUser] = useState(none);
  const [userUnreadNotifications, setUnread] = useState(none);
  const [cardNumber, setCardNumber] = useState('');
  const [loading, setLoading] = useState(false);

  useEffect(() => {
    // An empty card number leaves both card lists as they were; only the session reset empties
    // them.
    if (!cardNumber) return;
    const ofCard = allDeviceNotifications.filter((item) => item.cardNumber === cardNumber);
    setUser(ofCard);
    // `read` is optional, so an item without it doesn't count as unread.
    setUnread(ofCard.filter((item) => item.read === false));
  }, [cardNumber, allDeviceNotifications]);

  // If the next person has no card, they would otherwise see the last person's messages.
  useSessionReset(
    useCallback(() => {
      // Without this, the next change of the device list would fill the card's lists again.
      setCardNumber('');
      setUser(none);
      setUnread(none);
    }, []),
  );

  // The setters are stable, so this object stays the same and `listen` can keep its functions.
  const actions = useMemo<NotificationsStateActions>(
    () => ({
      saveDeviceNotifications: ({ notifications }) => setDevice(notifications),
      saveUserNotifications: ({ notifications }) => setUser(notifications),
      saveUserUnreadNotifications: ({ unreadNotifications }) => setUnread(unreadNotifications),
      saveUserCardNumber: (change) => setCardNumber(change.cardNumber),
      updateLoadingState: (change) => setLoading(change.loading),
    }),
    [],
  );

  const value = useMemo(() => {
    const data = { allDeviceNotifications, userNotifications, userUnreadNotifications };
    return [{ data, loading }, actions] as const;
  }, [allDeviceNotifications, userNotifications, userUnreadNotifications, loading, actions]);

  return <NotificationsStateContext value={value}>{children}</NotificationsStateContext>;
}

const doNothing = () => undefined;

/**
 * Components outside the provider get empty lists and actions without effect.
 */
const NotificationsStateContext = createContext<
  readonly [NotificationsState, NotificationsStateActions]
>([
  {
    data: {
      allDeviceNotifications: none,
      userNotifications: none,
      userUnreadNotifications: none,
    },
    loading: false,
  },
  {
    saveDeviceNotifications: doNothing,
    saveUserNotifications: doNothing,
    saveUserUnreadNotifications: doNothing,
    saveUserCardNumber: doNothing,
    updateLoadingState: doNothing,
  },
]);
