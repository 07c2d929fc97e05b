import { useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
  View,
} from 'react-native';
import { type LimitHeader, onSlideHeader } from '@/services/statement';
import { ExtractHeaderItem } from './ExtractHeaderItem';
import type { HeaderFlags } from './useHeaderFlags';

interface ExtractHeaderSwipeProps {
  headers: readonly LimitHeader[];
  features: HeaderFlags;
}

/** One limit at a time, as wide as the header. */
export const ExtractHeaderSwipe = ({ headers, features }: ExtractHeaderSwipeProps) => {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const [shown, setShown] = useState(0);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShown(Math.round(nativeEvent.contentOffset.x / width));
  const logSlide = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize } = nativeEvent;
    onSlideHeader({
      trigger: 'slider_header',
      event: 'scroll',
      view: shown,
      contentOffset: JSON.stringify(contentOffset),
      contentSize: JSON.stringify(contentSize),
    });
  };
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <FlatList
        horizontal
        data={headers}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item, index }) => (
          <View style={{ width }}>
            <ExtractHeaderItem item={item} features={features} isShown={index === shown} />
          </View>
        )}
        extraData={[width, shown]}
        snapToInterval={width}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={follow}
        onScrollEndDrag={logSlide}
      />
    </View>
  );
};
