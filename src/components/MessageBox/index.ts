export { GetIcon, type MessageKind } from './GetIcon';
export { MessageBox, type MessageBoxProps } from './MessageBox';
