export { useProgress } from './useProgress';
export { isMotionReduced, useReducedMotion } from './useReducedMotion';
