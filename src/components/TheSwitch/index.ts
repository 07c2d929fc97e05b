export { TheSwitch } from './TheSwitch';
