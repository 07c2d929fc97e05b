export { LoadingLottie, type LoadingLottieProps } from './LoadingLottie';
export { type LottieName, lottieFiles } from './lottieFiles';
