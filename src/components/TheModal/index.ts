export { TheModal, type TheModalProps } from './TheModal';
