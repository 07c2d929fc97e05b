export { addressOf, isPdf } from './address';
export { ShowPicture, type ShowPictureProps } from './ShowPicture';
