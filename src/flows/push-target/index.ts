export { isOpenableLink, isOpenableScreen } from './openable';
export { useOpenPushTarget } from './useOpenPushTarget';
