import { settings } from '@/settings';
import { oneTrustApi } from './oneTrustApi';

/** Tells the consent service that one person accepted one purpose. */
type ConsentReceipt = {
  identifier: string;
  test: boolean;
  requestInformation: string;
  purposes: [{ Id: string }];
};

type Acceptance = {
  /** How the consent service knows the person: an e-mail address or a CPF. */
  identifier: string;
  /** The collection point's token. */
  requestInformation: string;
  purposeId: string;
};

/** Fails when the receipt was not taken; what that means is up to the screen. */
export function postConsentReceipt({ identifier, requestInformation, purposeId }: Acceptance) {
  const receipt: ConsentReceipt = {
    identifier,
    test: settings.ONE_TRUST_TEST !== '',
    requestInformation,
    purposes: [{ Id: purposeId }],
  };
  return oneTrustApi.post('/consentreceipts', receipt);
}

/** The consent to a facial check. It never fails: a lost receipt keeps nobody from the check. */
export const sendOneTrustAgreement = ({ identifier }: { identifier: string }): Promise<void> =>
  postConsentReceipt({
    identifier,
    requestInformation: settings.ONE_TRUST_TOKEN,
    purposeId: settings.ONE_TRUST_ID_BIO_VORNA,
  }).catch(() => undefined);
