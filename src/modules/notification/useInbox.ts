import { useEffect } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { markAllRead, useNotificationsState } from '@/services/notifications';

/** The notifications for the active card. They count as read when the user leaves the inbox. */
export function useInbox() {
  const [{ beneficiary }] = useBeneficiaryService();
  const [{ data, loading }] = useNotificationsState();
  const cardNumber = beneficiary.activeCard?.number;

  useEffect(
    () => () => {
      void markAllRead(cardNumber);
    },
    [cardNumber],
  );
  return { userNotifications: data.userNotifications, loading };
}
