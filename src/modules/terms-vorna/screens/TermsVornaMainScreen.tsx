/*
 * Shows the terms of use and passes the buttons to the shared acceptance hook. Because a receipt
 * is needed here, a consent that could not be recorded leaves the person on this screen with an
 * error. Reading a text opens the viewer with the chosen type.
 */
import { OverlaySpinner } from '@/components/OverlaySpinner';
import { TermsOfUseForm } from '@/flows/terms';
import { useNavigation } from '@/services/navigation';
import { settings } from '@/settings';
import { useTermsAcceptance } from '../hooks/useTermsAcceptance';

/** Asks signed-in people who have not accepted the terms yet to do so. */
export const TermsVornaMainScreen = () => {
  const { navigate } = useNavigation();
  const { accept, isAccepting, leave, isLeaving } = useTermsAcceptance({
    purposeId: settings.ONE_TRUST_ID_VORNA,
    needsReceipt: true,
  });
  return (
    <>
      <TermsOfUseForm
        onClose={leave}
        onRead={(type) => navigate('terms-vorna/view', { type })}
        onAccept={accept}
        isAccepting={isAccepting}
      />
      {isLeaving && <OverlaySpinner />}
    </>
  );
};
