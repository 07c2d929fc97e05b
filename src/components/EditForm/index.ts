export { IsolateReRenderButton } from './IsolateReRenderButton';
export { PageTitle } from './PageTitle';
export type { Submission } from './submission';
