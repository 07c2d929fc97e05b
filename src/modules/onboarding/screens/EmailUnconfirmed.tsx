export { UnavailableScreen as EmailUnconfirmed } from '@/flows/stack';
