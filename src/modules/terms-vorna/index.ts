export { TermsVornaNavigator } from './Navigator';
export { TERMS_VORNA_SCREEN } from './routes';
