export { UnavailableScreen as TermsOfUseAndPrivacy } from '@/flows/stack';
