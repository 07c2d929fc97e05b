export { UnavailableScreen as RegisterAccount } from '@/flows/stack';
