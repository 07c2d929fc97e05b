export { usePictureCropper } from './usePictureCropper';
