export { UnavailableScreen as UserDeny } from '@/flows/stack';
