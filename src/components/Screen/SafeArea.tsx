import { memo, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { useInsets } from './insets';
import { usePinned } from './pinnedHeight';
import { useBarHeight } from './useBarHeight';

/** Keeps its content below the notch and the status bar. */
export const SafeArea = memo(function SafeArea({ children }: { children?: ReactNode }) {
  const { top } = useInsets();
  return <View style={{ flex: 1, paddingTop: top }}>{children}</View>;
});

interface SafeAreaBottomProps extends ViewProps {
  /** The smallest padding at the bottom. */
  minBottom?: number;
  paddingHorizontal?: number;
}

/** Keeps buttons at the bottom above the system's bar. Messages appear above these buttons. */
export const SafeAreaBottom = ({
  children,
  style,
  minBottom = 16,
  paddingHorizontal,
  ...view
}: SafeAreaBottomProps) => {
  const barHeight = useBarHeight();
  const tellHeight = usePinned();
  return (
    <View
      onLayout={children ? tellHeight : undefined}
      {...view}
      style={[
        { width: '100%', paddingBottom: Math.max(barHeight, minBottom) },
        typeof paddingHorizontal === 'number' && { paddingHorizontal },
        style,
      ]}
    >
      {children}
    </View>
  );
};
