export * from './documents';
export * from './editDocuments';
export { useProfileEffects } from './useProfileEffects';
export type { CardPinValidations } from './validations';
