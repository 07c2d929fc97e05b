/*
 * Lays the limits out as pages and keeps two pieces of state: the measured width, which is both
 * the page width and the swipe step, and the index of the visible page. `SwipeList` reports a new
 * index, and the matching page then takes the focus.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { SwipeList } from '@/flows/statement';
import type { LimitHeader } from '@/services/statement';
import { ExtractHeaderItem } from './ExtractHeaderItem';
import type { HeaderFlags } from './useHeaderFlags';

interface ExtractHeaderSwipeProps {
  headers: readonly LimitHeader[];
  features: HeaderFlags;
}

/** The cards of the limits. Each is as wide as the header. */
export const ExtractHeaderSwipe = ({ headers, features }: ExtractHeaderSwipeProps) => {
  const window = useWindowDimensions();
  // The window width serves for the first render, until `onLayout` gives the real one.
  const [width, setWidth] = useState(window.width);
  // The visible page is found by object identity, so the limits must be distinct objects.
  const [shown, setShown] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <SwipeList
        data={headers}
        step={width}
        shown={shown}
        onChange={setShown}
        renderItem={(item) => (
          <View style={{ width }}>
            <ExtractHeaderItem item={item} features={features} isShown={item === headers[shown]} />
          </View>
        )}
      />
    </View>
  );
};
