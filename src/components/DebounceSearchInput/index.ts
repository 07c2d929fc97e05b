export { ClearButton } from './ClearButton';
export { DebounceSearchInput } from './DebounceSearchInput';
export { type SearchProps, type Typing, useSearchText } from './useSearchText';
