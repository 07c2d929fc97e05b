export { UnavailableScreen as OnboardingScreen } from '@/flows/stack';
