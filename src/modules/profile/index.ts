export { profileConfig, type SettingIcon, type SettingRow, targetOf } from './profileConfig';
