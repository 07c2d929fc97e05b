export { useOpenPushTarget } from './useOpenPushTarget';
