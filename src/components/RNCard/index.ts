export { RNCard } from './RNCard';
