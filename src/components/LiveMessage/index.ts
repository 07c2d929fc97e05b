export { LiveMessage } from './LiveMessage';
export { SpokenText } from './SpokenText';
