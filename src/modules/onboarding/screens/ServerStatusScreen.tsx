export { UnavailableScreen as ServerStatusScreen } from '@/flows/stack';
