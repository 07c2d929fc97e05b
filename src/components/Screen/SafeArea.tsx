import { memo, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { useInsets } from './insets';
import { usePinned } from './pinnedHeight';
import { useKeyboardHeight } from './useKeyboardHeight';

/** Keeps its content clear of the notch and the status bar. */
export const SafeArea = memo(function SafeArea({ children }: { children?: ReactNode }) {
  const { top } = useInsets();
  return <View style={{ flex: 1, paddingTop: top }}>{children}</View>;
});

interface SafeAreaBottomProps extends ViewProps {
  /** The least bottom padding. */
  minBottom?: number;
  paddingHorizontal?: number;
}

/** Keeps bottom bars and buttons clear of the bottom inset; messages stand above them. */
export const SafeAreaBottom = ({
  children,
  style,
  minBottom = 16,
  paddingHorizontal,
  ...view
}: SafeAreaBottomProps) => {
  const { bottom } = useInsets();
  const tellHeight = usePinned();
  // The keyboard covers the inset.
  const inset = useKeyboardHeight() ? 0 : bottom;
  return (
    <View
      onLayout={children ? tellHeight : undefined}
      {...view}
      style={[
        { width: '100%', paddingBottom: Math.max(inset, minBottom) },
        typeof paddingHorizontal === 'number' && { paddingHorizontal },
        style,
      ]}
    >
      {children}
    </View>
  );
};
