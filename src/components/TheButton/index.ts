export { TheButton, type TheButtonProps } from './TheButton';
