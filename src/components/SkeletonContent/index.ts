export { SkeletonContent, type SkeletonContentProps, type SkeletonNode } from './SkeletonContent';
