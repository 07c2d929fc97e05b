export { DocumentPicture } from './DocumentPicture';
