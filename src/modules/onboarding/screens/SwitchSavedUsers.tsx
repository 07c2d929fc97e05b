export { UnavailableScreen as SwitchSavedUsers } from '@/flows/stack';
