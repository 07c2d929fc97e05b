/*
 * Hands the route's parameters straight to the picture component, so the screen that navigates
 * here decides through them what is shown.
 */
import { SafeArea, Screen } from '@/components/Screen';
import { ShowPicture } from '@/components/ShowPicture';
import { useRoute } from '@/services/navigation';

/** A document that fills the screen. */
export const RefundDetailsReceiptImage = () => {
  const { params } = useRoute<'refund/refund-details-receipt-image'>();
  return (
    <Screen fullScreen>
      <SafeArea>
        <ShowPicture {...params} showCloseIcon />
      </SafeArea>
    </Screen>
  );
};
