export { getStyles } from './styles';
export { TheButton, type TheButtonProps } from './TheButton';
