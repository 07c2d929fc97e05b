export { GuyWithThumb } from './GuyWithThumb';
export type { IllustrationProps } from './Illustration';
export { MulherGeometrica } from './MulherGeometrica';
export { NotFound } from './NotFound';
