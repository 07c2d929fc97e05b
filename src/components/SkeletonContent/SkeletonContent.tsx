import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { Bone, SkeletonGroup } from '@/components/Skeleton';

type ShapeStyle = Pick<
  ViewStyle,
  | 'width'
  | 'height'
  | 'flexDirection'
  | 'justifyContent'
  | 'padding'
  | 'borderRadius'
  | 'backgroundColor'
  | 'marginLeft'
  | 'marginBottom'
  | 'alignSelf'
  | 'marginTop'
>;

/** One grey shape, with those inside it. */
export interface SkeletonNode extends ShapeStyle {
  key?: string;
  children?: SkeletonNode[];
}

export interface SkeletonContentProps {
  isLoading: boolean;
  layout?: SkeletonNode[];
  children?: ReactNode;
}

/** Its children, or a grey drawing of them while their data loads. */
export const SkeletonContent = ({ isLoading, layout = [], children }: SkeletonContentProps) =>
  isLoading ? <SkeletonGroup>{layout.map(shape)}</SkeletonGroup> : children;

const shape = ({ key, children, ...style }: SkeletonNode, index: number) => (
  <Bone key={key ?? index} style={style}>
    {children?.length ? children.map(shape) : undefined}
  </Bone>
);
