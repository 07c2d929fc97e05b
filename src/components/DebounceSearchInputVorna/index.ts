export { DebounceSearchInput } from './DebounceSearchInput';
