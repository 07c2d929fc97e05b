export { HomeVornaBenefitsNavigator } from './Navigator';
export { HOME_VORNA_BENEFITS_SCREEN } from './routes';
