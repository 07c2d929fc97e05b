export { UnavailableScreen as TermsVornaViewScreen } from '@/flows/stack';
