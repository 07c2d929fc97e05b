export { SkeletonContent, type SkeletonNode } from './SkeletonContent';
