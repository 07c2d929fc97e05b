export { ModalContentRebrading, type ModalContentRebradingProps } from './ModalContentRebrading';
