export { TheFAB } from './TheFAB';
