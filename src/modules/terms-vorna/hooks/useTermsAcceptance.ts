import { useEffect, useRef } from 'react';
import { postConsentReceipt } from '@/flows/consent';
import { takeOpeningTarget } from '@/flows/push-target';
import { useLeaveIfExpired } from '@/flows/route-guard';
import { signOut } from '@/flows/sign-out';
import { useBeneficiaryService } from '@/services/beneficiary';
import { INTERNAL_ERROR } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { readStoredProfile } from '@/services/profile';
import { useStatus } from '@/services/status';
import { settings } from '@/settings';
import { rememberAcceptance } from '../rememberAcceptance';

type Options = {
  purposeId: string;
  /** Whether the home opens only if the consent service has recorded the consent. */
  needsReceipt: boolean;
};

/** The two buttons of the screens for terms: accepting opens the home, leaving signs the person out. */
export function useTermsAcceptance({ purposeId, needsReceipt }: Options) {
  const [{ beneficiary }] = useBeneficiaryService();
  const navigation = useNavigation();
  const { addError } = useStatus();
  const leaveIfExpired = useLeaveIfExpired();
  const hasLeft = useRef(false);

  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  const recordAcceptance = async () => {
    // The consent also counts if the phone can't store it.
    await rememberAcceptance().catch(() => undefined);
    const identifier = beneficiary.person?.emails?.[0]?.email || (await readStoredProfile()).email;
    if (!identifier) throw new Error('A consent needs the e-mail of the person who gave it');
    const requestInformation = settings.ONE_TRUST_TOKEN_VORNA;
    await postConsentReceipt({ identifier, requestInformation, purposeId });
  };

  const [accept, isAccepting] = useExclusive(async () => {
    if (await leaveIfExpired()) return;
    const isRecorded = await recordAcceptance().then(
      () => true,
      () => false,
    );
    if (hasLeft.current) return;
    if (needsReceipt && !isRecorded) {
      return addError({
        message: INTERNAL_ERROR,
        isVorna: true,
      });
    }
    const screen = 'home-vorna-benefits/main';
    // The home opens without the screen of the push message, so the message counts as used.
    void takeOpeningTarget(beneficiary.activeCard?.number);
    navigation.replace('home-vorna-benefits', { screen });
  });

  const [leave, isLeaving] = useExclusive(async () => {
    hasLeft.current = true;
    hasLeft.current = await signOut('welcome', navigation);
  });

  return { accept, isAccepting, leave, isLeaving };
}
