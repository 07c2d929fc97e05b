export { UnavailableScreen as RegisterAccountStepTwo } from '@/flows/stack';
