export { EmptyBlock, type EmptyBlockProps } from './EmptyBlock';
export { FailedBlock, type FailedBlockProps } from './FailedBlock';
