/*
 * Shows the terms of use with the shared page for legal texts.
 */
import { DocumentPage } from './DocumentPage';
import { termsOfUse } from './termsOfUse';

export const RuvoTermsUseScreen = () => <DocumentPage sections={termsOfUse} />;
