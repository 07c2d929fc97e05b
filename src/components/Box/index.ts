export { Box, type BoxProps } from './Box';
export { DismissKeyboard } from './DismissKeyboard';
export { Entrance } from './Entrance';
export { Resize } from './Resize';
export { type BoxBorder, localStyle } from './styles';
export { useEventListener } from './useEventListener';
