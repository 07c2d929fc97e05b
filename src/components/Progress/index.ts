export { Dots, type DotsProps } from './Dots';
export { ProgressBar, type ProgressBarProps } from './ProgressBar';
export { StepIndicator, type StepIndicatorProps } from './StepIndicator';
