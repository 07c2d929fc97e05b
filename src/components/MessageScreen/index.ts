export { Actions } from './Actions';
export { MessageScreen } from './MessageScreen';
