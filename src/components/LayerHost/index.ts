export { LayerHost } from './LayerHost';
export { useLayer } from './useLayer';
