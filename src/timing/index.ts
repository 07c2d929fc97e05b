export { type Debounced, debounce } from './debounce';
export { inTime } from './inTime';
export { useExclusive } from './useExclusive';
