export { DocumentPicker, type OriginSheetProps, type PictureOrigin } from './DocumentPicker';
export { type GalleryOutcome, GallerySelect, getImageFromGallery } from './gallery';
export { ImageOriginSelect } from './ImageOriginSelect';
export { ImagePicker, type ImagePickerProps } from './ImagePicker';
export { PermissionOptions } from './PermissionOptions';
export { PDF_LIMIT } from './pdf';
