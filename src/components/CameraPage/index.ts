export { BottomActions, type CameraAction } from './BottomActions';
export { CameraPage, type CameraPageProps } from './CameraPage';
export { useIsForeground } from './useIsForeground';
