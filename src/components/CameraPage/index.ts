export { CameraPage } from './CameraPage';
