export type { Key, SkeletonAction, SkeletonFile, SkeletonPart, SkeletonTrack } from './format';
export { SkeletonDisplay } from './SkeletonDisplay';
export { skeletons } from './skeletons';
