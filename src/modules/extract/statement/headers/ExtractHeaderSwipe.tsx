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
  const logSlide = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize } = nativeEvent;
    onSlideHeader({
      trigger: 'slider_header',
      event: 'scroll',
      view: Math.round(contentOffset.x / width),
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
        renderItem={({ item }) => (
          <View style={{ width }}>
            <ExtractHeaderItem item={item} features={features} />
          </View>
        )}
        extraData={width}
        snapToInterval={width}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        onScrollEndDrag={logSlide}
      />
    </View>
  );
};
