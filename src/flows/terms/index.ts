export { Agreement, endsWithChoice } from './Agreement';
export { FacialTermsForm, type FacialTermsFormProps } from './FacialTermsForm';
export { noticePage, terms } from './notices';
export { TermsOfUseForm, type TermsOfUseFormProps } from './TermsOfUseForm';
export { TermsTemplate, type TermsTemplateProps } from './TermsTemplate';
export { TermsText } from './TermsText';
export { TermsVornaViewScreen } from './TermsVornaViewScreen';
