export { EmptyBlock } from './EmptyBlock';
export { FailedBlock } from './FailedBlock';
