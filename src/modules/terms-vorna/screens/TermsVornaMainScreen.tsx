export { UnavailableScreen as TermsVornaMainScreen } from '@/flows/stack';
