export { Layer } from './Layer';
export { LayerHost } from './LayerHost';
