export { UnavailableScreen as FeedbackUnconfirmedEmail } from '@/flows/stack';
