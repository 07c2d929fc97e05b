export { ClearButton } from './ClearButton';
export { DebounceSearchInput, type DebounceSearchInputProps } from './DebounceSearchInput';
export { type SearchProps, type Typing, useSearchText } from './useSearchText';
