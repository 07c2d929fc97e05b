export { readOpeningMessage, takeOpeningTarget } from './openingMessage';
export { namesScreen } from './target';
export { useOpenMessageScreen } from './useOpenMessageScreen';
export { useOpenPushTarget } from './useOpenPushTarget';
