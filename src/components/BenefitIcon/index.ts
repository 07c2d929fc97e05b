export { BenefitIcon } from './BenefitIcon';
export { benefitLook } from './looks';
