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
  /** The distance from the start of a card to the start of the next one. */
  step: number;
  /** The offsets at which the list can stop; by default the start of each card. */
  snapToOffsets?: number[];
  renderItem: (item: Item) => ReactElement;
  /** The position of the last shown card, for the log. */
  shown: number;
  /**
   * Called when other cards are completely visible. Gets the first card that has appeared, or, if none
   * has, the first that has gone.
   */
  onChange: (position: number, isInSight: boolean) => void;
}

/** Cards side by side, which the user swipes through one by one. */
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
      // Browsers need this to stop at the cards. Phones use the offsets.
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

/** 99 % is enough, because a card as wide as the list may be cut by a part of a point. */
const wholly = { itemVisiblePercentThreshold: 99 };
