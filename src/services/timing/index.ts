export { debounce } from './debounce';
export { inTime } from './inTime';
export { useExclusive } from './useExclusive';
export { useLatest } from './useLatest';
export { useNow } from './useNow';
export { wait } from './wait';
export { within } from './within';
export { withTimeout } from './withTimeout';
