export { claimOpeningMessage, readOpeningMessage, takeOpeningTarget } from './openingMessage';
export { useOpenPushTarget } from './useOpenPushTarget';
