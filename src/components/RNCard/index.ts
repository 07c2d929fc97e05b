export { RNCard, type RNCardProps } from './RNCard';
