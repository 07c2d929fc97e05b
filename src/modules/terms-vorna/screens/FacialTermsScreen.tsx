import { OverlaySpinner } from '@/components/OverlaySpinner';
import { FacialTermsForm } from '@/flows/terms';
import { settings } from '@/settings';
import { useTermsAcceptance } from '../hooks/useTermsAcceptance';

/** Asks signed-in people whose company uses facial recognition to accept its terms. */
export const FacialTermsScreen = () => {
  const { accept, isAccepting, leave, isLeaving } = useTermsAcceptance({
    purposeId: settings.ONE_TRUST_ID_BIO_VORNA,
    needsReceipt: false,
  });
  return (
    <>
      <FacialTermsForm onBack={leave} onAccept={accept} isAccepting={isAccepting} />
      {isLeaving && <OverlaySpinner />}
    </>
  );
};
