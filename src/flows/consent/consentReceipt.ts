import { settings } from '@/settings';
import { oneTrustApi } from './oneTrustApi';

/** Tells the consent service that a person has accepted a purpose. */
type ConsentReceipt = {
  identifier: string;
  test: boolean;
  requestInformation: string;
  purposes: [{ Id: string }];
};

type Acceptance = {
  /** The person's e-mail address or CPF. */
  identifier: string;
  /** The token of the form, which the consent service calls a collection point. */
  requestInformation: string;
  purposeId: string;
};

/** Sends a receipt. Fails if the service doesn't take it; the screen decides what to do then. */
export function postConsentReceipt({ identifier, requestInformation, purposeId }: Acceptance) {
  const receipt: ConsentReceipt = {
    identifier,
    test: settings.ONE_TRUST_TEST !== '',
    requestInformation,
    purposes: [{ Id: purposeId }],
  };
  return oneTrustApi.post('/consentreceipts', receipt);
}

/** Sends the consent to a facial check. Never fails, so that a lost receipt doesn't stop the check. */
export const sendOneTrustAgreement = ({ identifier }: { identifier: string }): Promise<void> =>
  postConsentReceipt({
    identifier,
    requestInformation: settings.ONE_TRUST_TOKEN,
    purposeId: settings.ONE_TRUST_ID_BIO_VORNA,
  }).catch(() => undefined);
