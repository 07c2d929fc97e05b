export { ChoiceRow } from './ChoiceRow';
export { onSpaceKey } from './onSpaceKey';
export { type ChoiceProps, useChoice } from './useChoice';
