export { useHomeAhead } from './hooks/useHomeAhead';
