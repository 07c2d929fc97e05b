export { OverlaySpinner } from './OverlaySpinner';
