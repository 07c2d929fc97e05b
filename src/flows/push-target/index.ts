export {
  claimOpeningMessage,
  dropOpeningMessage,
  readOpeningMessage,
  takeOpeningTarget,
} from './openingMessage';
export { useOpenPushTarget } from './useOpenPushTarget';
