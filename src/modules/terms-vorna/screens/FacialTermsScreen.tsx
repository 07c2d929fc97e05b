import { OverlaySpinner } from '@/components/OverlaySpinner';
import { FacialTermsForm } from '@/flows/terms';
import { settings } from '@/settings';
import { useTermsAcceptance } from '../hooks/useTermsAcceptance';

/** For a signed-in person whose company uses facial recognition. */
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
