export { InterceptorLiveness } from './InterceptorLiveness';
