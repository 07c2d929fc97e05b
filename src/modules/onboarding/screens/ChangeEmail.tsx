export { UnavailableScreen as ChangeEmail } from '@/flows/stack';
