export { OutcomePage } from './OutcomePage';
