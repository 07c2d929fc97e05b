export { usePasswordEye } from './usePasswordEye';
