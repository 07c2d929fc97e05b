export { LivenessProvider } from './LivenessProvider';
export type { CreateLivenessDto, LivenessStatus } from './types';
export { type LivenessRequest, useLiveness } from './useLiveness';
export { LivenessLoading } from './views/LivenessLoading';
