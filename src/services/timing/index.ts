export { type Debounced, debounce } from './debounce';
export { inTime } from './inTime';
export { useExclusive } from './useExclusive';
export { useLatest } from './useLatest';
export { within } from './within';
