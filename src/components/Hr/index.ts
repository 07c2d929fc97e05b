export { Hr } from './Hr';
