export { Box } from './Box';
export { Entrance } from './Entrance';
export { Resize } from './Resize';
