export { FormScroll } from './FormScroll';
export { useFieldInSight } from './useFieldInSight';
