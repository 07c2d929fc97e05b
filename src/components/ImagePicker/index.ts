export { type GalleryOutcome, GallerySelect, getImageFromGallery } from './gallery';
export { ImageOriginSelect, type PictureOrigin } from './ImageOriginSelect';
export { ImagePicker, type ImagePickerProps } from './ImagePicker';
export { PermissionOptions } from './PermissionOptions';
