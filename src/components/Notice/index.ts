export { EmptyBlock } from './EmptyBlock';
export { FailedBlock } from './FailedBlock';
export { NotUpdated } from './NotUpdated';
