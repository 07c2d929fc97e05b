export { Dots } from './Dots';
export { ProgressBar } from './ProgressBar';
export { StepIndicator } from './StepIndicator';
