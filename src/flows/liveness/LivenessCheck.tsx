/*
 * Turns the view named by useLivenessCheck into a screen and hands that screen the hook's actions,
 * so nothing is stored here.
 */
import { FacialTermsForm } from '@/flows/terms';
import type { LivenessOpening } from './livenessEvent';
import { useLivenessCheck } from './useLivenessCheck';
import { LivenessError } from './views/LivenessError';
import { LivenessLoading } from './views/LivenessLoading';
import { LivenessTutorial } from './views/LivenessTutorial';
import { LivenessWebview } from './views/LivenessWebview';

interface LivenessCheckProps {
  opening: LivenessOpening;
  /**
   * Passed to the hook, which calls it when the check has to disappear.
   */
  onHide: () => void;
}

/** The screens of a facial check. */
export const LivenessCheck = ({ opening, onHide }: LivenessCheckProps) => {
  const check = useLivenessCheck(opening, onHide);
  // The cases cover each value of View; a new value needs its own case, or nothing would be drawn
  // for it.
  switch (check.view) {
    case 'terms':
      return (
        <FacialTermsForm
          onBack={check.cancel}
          onAccept={check.acceptTerms}
          isAccepting={check.isSendingConsent}
        />
      );
    case 'tutorial':
      return (
        <LivenessTutorial
          onStart={check.start}
          loading={check.isOpening}
          failure={check.failure}
          onClose={check.cancel}
        />
      );
    // The hook sets the session before it chooses this view, so the address is filled by now.
    case 'page':
      return <LivenessWebview uri={check.pageAddress} onClose={check.closePage} />;
    case 'waiting':
      return <LivenessLoading />;
    case 'error':
      return <LivenessError onClose={check.leave} onTryAgain={check.tryAgain} />;
  }
};
