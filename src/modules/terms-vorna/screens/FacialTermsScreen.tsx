export { UnavailableScreen as FacialTermsScreen } from '@/flows/stack';
