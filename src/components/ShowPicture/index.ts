export { addressOf, isPdf } from './address';
export { ShowPicture } from './ShowPicture';
