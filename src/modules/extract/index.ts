export { Extract } from './statement/Extract';
