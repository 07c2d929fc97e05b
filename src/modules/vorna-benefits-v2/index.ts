export { VornaBenefitsV2Main } from './screens/VornaBenefitsV2Main';
