export { SwipeCards } from './SwipeCards';
export { VirtualCard } from './VirtualCard';
