export { AgreementPage } from './AgreementPage';
export { FacialTermsForm } from './FacialTermsForm';
export { terms } from './notices';
export { TermsOfUseForm } from './TermsOfUseForm';
export { TermsVornaViewScreen } from './TermsVornaViewScreen';
