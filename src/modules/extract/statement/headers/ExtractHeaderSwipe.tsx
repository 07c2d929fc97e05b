import { useState } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
  View,
} from 'react-native';
import { usePagesInView } from '@/components/carousel';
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
  const strip = { count: headers.length, width, step: width };
  // Between two limits it is the one that has just left.
  const { onLayout, ...follow } = usePagesInView(strip, (came, left) =>
    setShown([...came, ...left][0] ?? 0),
  );
  const measure = (event: LayoutChangeEvent) => {
    setWidth(event.nativeEvent.layout.width);
    onLayout(event);
  };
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
    <View onLayout={measure}>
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
        {...follow}
        onScrollEndDrag={logSlide}
      />
    </View>
  );
};
