export { Button, type ButtonProps, type ButtonVariant } from './Button';
export { styles } from './styles';
