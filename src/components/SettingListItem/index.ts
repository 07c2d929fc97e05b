export { SettingListItem } from './SettingListItem';
