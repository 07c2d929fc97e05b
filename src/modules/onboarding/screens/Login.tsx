export { UnavailableScreen as Login } from '@/flows/stack';
