/*
 * Shows the privacy notice with the shared page for legal texts.
 */
import { DocumentPage } from './DocumentPage';
import { privacyNotice } from './privacyNotice';

export const RuvoTermsPrivacyScreen = () => <DocumentPage sections={privacyNotice} />;
