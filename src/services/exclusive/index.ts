export { useExclusive } from './useExclusive';
