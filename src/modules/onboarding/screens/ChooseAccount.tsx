export { UnavailableScreen as ChooseAccount } from '@/flows/stack';
