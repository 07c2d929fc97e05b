export { SettingConfirmExit } from './SettingConfirmExit';
export { signOut } from './signOut';
