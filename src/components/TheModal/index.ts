export { TheModal } from './TheModal';
