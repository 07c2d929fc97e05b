export { DebounceSearchInput, type DebounceSearchInputProps } from './DebounceSearchInput';
