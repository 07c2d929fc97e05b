export { UnavailableScreen as Welcome } from '@/flows/stack';
