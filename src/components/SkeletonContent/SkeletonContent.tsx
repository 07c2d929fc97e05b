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

/** A grey shape and the shapes inside it. */
export interface SkeletonNode extends ShapeStyle {
  key?: string;
  children?: SkeletonNode[];
}

interface SkeletonContentProps {
  isLoading: boolean;
  layout?: SkeletonNode[];
  /** The colour of the shapes, in place of grey. */
  boneColor?: string;
  /** The second colour, to which the shapes change and back. */
  highlightColor?: string;
  children?: ReactNode;
}

/** Shows its children, or grey shapes while their data loads. */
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
