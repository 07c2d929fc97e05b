export { LiveMessage, type LiveMessageProps } from './LiveMessage';
