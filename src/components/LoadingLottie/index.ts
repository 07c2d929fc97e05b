export { LoadingLottie } from './LoadingLottie';
export { lottieFiles } from './lottieFiles';
