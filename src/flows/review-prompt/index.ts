export { rateApp } from './rateApp';
