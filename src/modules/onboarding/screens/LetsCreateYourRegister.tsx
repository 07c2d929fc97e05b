export { UnavailableScreen as LetsCreateYourRegister } from '@/flows/stack';
