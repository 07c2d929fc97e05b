export { EmptyBlock, type EmptyBlockProps } from './EmptyBlock';
export { FailedBlock } from './FailedBlock';
export { NotUpdated } from './NotUpdated';
