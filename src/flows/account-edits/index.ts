export { useProfileEffects } from './useProfileEffects';
export { type CardPinValidations, cardPinRules, passwordRules } from './validations';
