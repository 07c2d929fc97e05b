export { Bone, SkeletonGroup } from './Skeleton';
