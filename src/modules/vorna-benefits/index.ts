export { ExtractHeader } from './header/ExtractHeader';
