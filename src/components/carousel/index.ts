export { usePagesInView } from './usePagesInView';
