export { useProgress } from './useProgress';
export { useReducedMotion } from './useReducedMotion';
