export { ChoiceRow } from './ChoiceRow';
export { onSpaceKey } from './onSpaceKey';
export { type ChoiceEvent, type ChoiceProps, useChoice } from './useChoice';
