export { getInAppState } from './inAppState';
export { claimOpeningMessage, readOpeningMessage, takeOpeningTarget } from './openingMessage';
export { type MessageTarget, namesScreen, presentationTarget, screenTarget } from './target';
export { useOpenPushTarget } from './useOpenPushTarget';
