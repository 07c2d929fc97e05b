import { useCallback } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { findWaiting, useIsOnItsWay, usePictureOwner, usePictures } from '@/services/prescriptions';

/** The person's pictures that are not sent yet. */
export function useWaitingPictures(sale: CurrentSale | null) {
  const owner = usePictureOwner();
  const records = usePictures(useCallback(() => findWaiting(owner, sale), [owner, sale]));
  const isOnItsWay = useIsOnItsWay(sale);
  return {
    records,
    /**
     * Whether the summary has something to show: pictures to send, pictures that are being sent now, or
     * refused ones whose reasons the user has not seen yet.
     */
    hasWaiting: isOnItsWay || Boolean(records?.some(({ isValid }) => isValid())),
  };
}
