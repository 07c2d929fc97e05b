export { DocumentPicker, type OriginSheetProps } from './DocumentPicker';
export { ImagePicker } from './ImagePicker';
export { PermissionOptions } from './PermissionOptions';
export { PDF_LIMIT } from './pdf';
