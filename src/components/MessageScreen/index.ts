export { Actions, type ActionsProps } from './Actions';
export { MessageScreen, type MessageScreenProps } from './MessageScreen';
