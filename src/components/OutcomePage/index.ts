export { OutcomePage, type OutcomePageProps } from './OutcomePage';
