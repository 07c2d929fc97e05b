export { useFreeFront, useInFront } from './front';
export { Layer } from './Layer';
export { LayerHost } from './LayerHost';
