export { Agreement, endsWithChoice } from './Agreement';
export { FacialTermsForm } from './FacialTermsForm';
export { terms } from './notices';
export { TermsOfUseForm } from './TermsOfUseForm';
export { TermsText } from './TermsText';
export { TermsVornaViewScreen } from './TermsVornaViewScreen';
