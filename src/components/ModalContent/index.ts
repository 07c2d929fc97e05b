export { ModalButtons } from './ModalButtons';
export { ModalContent, type ModalContentProps } from './ModalContent';
