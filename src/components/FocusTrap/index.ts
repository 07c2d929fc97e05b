export { FocusTrap } from './FocusTrap';
