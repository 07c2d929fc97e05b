import { type ReactElement, useCallback } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewToken,
} from 'react-native';
import { onSlideHeader } from '@/services/statement';
import { useLatest } from '@/services/timing';

interface SwipeListProps<Item> {
  data: readonly Item[];
  /** From the start of one card to that of the next one. */
  step: number;
  /** Where the list comes to rest, if not at each card's start. */
  snapToOffsets?: number[];
  renderItem: (item: Item) => ReactElement;
  /** The card last looked at, for the log. */
  shown: number;
  /**
   * The cards that are wholly in sight are others: gets the first of those that came into it or, if
   * none did, of those that left it.
   */
  onChange: (position: number, isInSight: boolean) => void;
}

/** Cards side by side, of which one at a time is looked at. */
export function SwipeList<Item>({
  data,
  step,
  snapToOffsets,
  renderItem,
  shown,
  onChange,
}: SwipeListProps<Item>) {
  const latest = useLatest(onChange);
  const report = useCallback(
    ({ changed: [first] }: { changed: ViewToken[] }) => {
      if (first) latest.current(first.index ?? 0, first.isViewable);
    },
    [latest],
  );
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
    <FlatList
      horizontal
      data={data}
      keyExtractor={(_, position) => String(position)}
      renderItem={({ item }) => renderItem(item)}
      // In browsers only this makes the list snap; phones go by the offsets.
      pagingEnabled
      snapToInterval={snapToOffsets ? undefined : step}
      snapToOffsets={snapToOffsets}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      getItemLayout={(_, index) => ({ length: step, offset: step * index, index })}
      viewabilityConfig={wholly}
      onViewableItemsChanged={report}
      onScrollEndDrag={logSlide}
    />
  );
}

/** Cards are as wide as the list, whose own rounding may cut off a part of a point. */
const wholly = { itemVisiblePercentThreshold: 99 };
