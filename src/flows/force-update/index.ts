export { ForceUpdate } from './ForceUpdate';
export { useForceUpdate } from './useForceUpdate';
