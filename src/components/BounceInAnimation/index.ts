export { BounceInAnimation } from './BounceInAnimation';
