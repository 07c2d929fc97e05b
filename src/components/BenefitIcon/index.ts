export { BenefitIcon } from './BenefitIcon';
