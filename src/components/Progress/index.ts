export { Dots } from './Dots';
export { ProgressBar } from './ProgressBar';
