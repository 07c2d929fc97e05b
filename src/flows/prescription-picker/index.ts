export { usePicker } from './usePicker';
