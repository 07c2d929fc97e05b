export { Hr, type HrProps } from './Hr';
