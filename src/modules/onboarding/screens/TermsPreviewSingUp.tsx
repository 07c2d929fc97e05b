export { UnavailableScreen as TermsPreviewSingUp } from '@/flows/stack';
