export { BenefitIcon, type BenefitIconProps } from './BenefitIcon';
