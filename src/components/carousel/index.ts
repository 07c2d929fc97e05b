export { pageShown } from './pageShown';
export { usePagesInView } from './usePagesInView';
