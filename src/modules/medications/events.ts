/*
 * Builds the loggers of the medicine screens from one factory. Each binds an event's name, some
 * also bind fixed parameters, and the caller adds the rest at the time of the event.
 */
import { logEvent } from '@/services/analytics';

type Parameters = Record<string, unknown>;

/** Gives a function that logs this event. The `fixed` parameters replace the caller's if both have a name. */
const event =
  (name: string, fixed: Parameters = {}) =>
  (parameters: Parameters) =>
    logEvent(name, { ...parameters, ...fixed });

/**
 * Shared by the two bookmark events below, so that the press and its result carry the same
 * mutation name.
 */
const mutation = 'MUTATION_SET_BOOKMARK';

/**
 * A call with { ean: '12345678' } logs that ean together with action 'click'. An action given by
 * the caller would be replaced.
 */
export const onSearchByEANPress = event('onSearchByEANPress', { action: 'click' });
export const onGetProductsFavorite = event('onGetProductsFavorite', { action: 'load_data' });
export const handleGetProductsFavorite = event('handleGetProductsFavorite', {
  action: 'load_result',
});
export const handleGetProducts = event('handleGetProducts', { action: 'load_result' });
export const onCreateBookmarkPress = event('onCreateBookmarkPress', {
  action: 'graphql_caller',
  mutation,
});
export const handleCreateBookmark = event('handleCreateBookmark', {
  action: 'load_result',
  mutation,
});
/**
 * From here on nothing is fixed, so the caller's own action is logged, such as 'open_bottomsheet'
 * from the favourites.
 */
export const handleBottomSheetInteraction = event('handleBottomSheetInteraction');
export const apiRulesNotWork = event('apiRulesNotWork');
export const onGetProducts = event('onGetProducts');
export const onGetProductsFailed = event('onGetProductsFailed');
export const onCreateBookmarkFailed = event('onCreateBookmarkFailed');
export const onSearchComplete = event('onSearchComplete');
export const onRecentSearchPress = event('onRecentSearchPress');
export const handleRecentSearch = event('handleRecentSearch');
export const onCatch = event('onCatch');
export const onTouchableOpacityPress = event('onTouchableOpacityPress');
