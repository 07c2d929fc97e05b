import { memo, type ReactNode } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { Entrance, type EntranceName } from './Entrance';
import { type BoxStyleProps, boxStyle } from './styles';

interface BoxProps extends BoxStyleProps {
  /** The animation with which the box first appears. */
  animation?: EntranceName | '';
  onLayout?: (event: LayoutChangeEvent) => void;
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  children?: ReactNode;
}

/** The layout primitive: a view whose spacing, alignment, size and border are short properties. */
export const Box = memo(function Box(props: BoxProps) {
  if (props.display === 'none') return null;

  const { animation, onLayout, accessible, accessibilityLabel, accessibilityHint, children } =
    props;
  const view = {
    style: boxStyle(props),
    onLayout,
    accessible,
    accessibilityLabel,
    accessibilityHint,
    testID: 'componenetUIBoxNative',
  };
  return animation ? (
    <Entrance animation={animation} {...view}>
      {children}
    </Entrance>
  ) : (
    <View {...view}>{children}</View>
  );
});
