export { UnavailableScreen as WaitingForConfirmEmailScreen } from '@/flows/stack';
