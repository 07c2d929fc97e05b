export { ModalContentRebrading } from './ModalContentRebrading';
