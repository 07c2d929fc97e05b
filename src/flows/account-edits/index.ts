export { useProfileEffects } from './useProfileEffects';
export type { CardPinValidations } from './validations';
