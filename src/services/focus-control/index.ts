export { FocusControlProvider, useFocusControl } from './FocusControlProvider';
