export { CameraPage } from './CameraPage';
export { usePermissions } from './usePermissions';
