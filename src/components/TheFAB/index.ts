export { TheFAB, type TheFABProps } from './TheFAB';
