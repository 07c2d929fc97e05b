export { ShortcutItem } from './ShortcutItem';
export { Shortcuts } from './Shortcuts';
