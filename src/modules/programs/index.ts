export { ModalActiveBeneficts } from './invitation/ModalActiveBeneficts';
