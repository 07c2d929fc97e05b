import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { useBarHeight } from './useBarHeight';

export interface ScreenScrollProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Set to true if the content doesn't reach the screen's end, or ends with a `SafeAreaBottom`. */
  isAboveBar?: boolean;
}

/** The scrolling content of a screen. All of it can be scrolled above the system's bar. */
export const ScreenScroll = ({
  isAboveBar = false,
  contentContainerStyle,
  children,
  ...scroll
}: ScreenScrollProps) => {
  const barHeight = useBarHeight();
  return (
    <ScrollView
      {...scroll}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: isAboveBar ? 0 : barHeight }}
    >
      <View style={contentContainerStyle}>{children}</View>
    </ScrollView>
  );
};
