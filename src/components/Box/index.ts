export { Box } from './Box';
export { DismissKeyboard } from './DismissKeyboard';
export { Entrance } from './Entrance';
export { Resize } from './Resize';
export { useEventListener } from './useEventListener';
