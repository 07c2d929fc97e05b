export { LivenessProvider } from './LivenessProvider';
export type { LivenessStatus } from './types';
export { useLiveness } from './useLiveness';
export { LivenessLoading } from './views/LivenessLoading';
