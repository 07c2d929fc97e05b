export { OnboardingNavigator } from './Navigator';
export { ONBOARDING_SCREEN } from './routes';
