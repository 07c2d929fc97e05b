import { useEffect } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { markAllRead, useNotificationsState } from '@/services/notifications';

/** The active card's notifications, which count as read once the inbox is left. */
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
