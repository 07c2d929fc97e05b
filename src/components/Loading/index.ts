export { Loading } from './Loading';
export { LoadingPage } from './LoadingPage';
