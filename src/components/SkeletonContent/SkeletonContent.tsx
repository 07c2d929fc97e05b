import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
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

interface SkeletonContentProps {
  isLoading: boolean;
  layout?: SkeletonNode[];
  /** In place of grey. */
  boneColor?: string;
  /** Shines through the shapes as they breathe. */
  highlightColor?: string;
  children?: ReactNode;
}

/** Its children, or a drawing of them while their data loads. */
export const SkeletonContent = ({
  isLoading,
  layout = [],
  boneColor,
  highlightColor,
  children,
}: SkeletonContentProps) => {
  if (!isLoading) return children;
  return (
    <View>
      {highlightColor && (
        <View aria-hidden style={StyleSheet.absoluteFill}>
          {layout.map(shapeOf(highlightColor))}
        </View>
      )}
      <SkeletonGroup>{layout.map(shapeOf(boneColor))}</SkeletonGroup>
    </View>
  );
};

const shapeOf = (color?: string) => {
  const shape = ({ key, children, ...style }: SkeletonNode, index: number) => {
    const inner = children?.length ? children.map(shape) : undefined;
    return (
      <Bone key={key ?? index} style={[!inner && color && { backgroundColor: color }, style]}>
        {inner}
      </Bone>
    );
  };
  return shape;
};
