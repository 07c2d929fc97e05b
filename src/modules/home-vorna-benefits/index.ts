export { useHomeAhead } from './hooks/useHomeAhead';
export { moreConfig } from './more-tab/moreConfig';
