export { IsolateReRenderButton, type IsolateReRenderButtonProps } from './IsolateReRenderButton';
export { PageTitle, type PageTitleProps } from './PageTitle';
export type { Submission } from './submission';
