export { SettingListItem, type SettingListItemProps } from './SettingListItem';
