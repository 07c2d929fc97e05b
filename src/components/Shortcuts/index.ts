export { ShortcutItem, type ShortcutItemProps } from './ShortcutItem';
export { type Shortcut, Shortcuts, type ShortcutsProps } from './Shortcuts';
export { ShortcutItemSkeleton, ShortcutsSkeleton } from './ShortcutsSkeleton';
