export { ModalButtons } from './ModalButtons';
export { ModalContent } from './ModalContent';
