export { PopupMenu } from './PopupMenu';
