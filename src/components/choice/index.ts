export { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';
export { type ChoiceEvent, type ChoiceProps, useChoice } from './useChoice';
