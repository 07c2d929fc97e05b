/*
 * Shows banners in a strip that snaps from one to the next, with dots for the position. The
 * measured width sets the banner width, and from that come the snap distance and the values given
 * to usePagesInView. That hook reports the page in view, which moves the dots and is named in the
 * drag event.
 */
import { useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { usePagesInView } from '@/components/carousel';
import { Dots } from '@/components/Progress';
import { getScreenDimensions } from '@/components/Screen';
import { onSlideHeader } from '@/services/statement';
import { theme } from '@/theme';
import { Banner } from './Banner';
import type { BannerEntry } from './useBanners';

const { space } = theme.v2;

const GAP = space.xs;
/** The width of a banner as a part of the screen. The rest shows the edge of the next one. */
const PART_OF_WIDTH = 0.82;

export const CarouselBanner = ({
  data,
  isLoading = false,
}: {
  /**
   * The accessibilityLabel is also the React key, so it must differ between entries.
   */
  data: BannerEntry[];
  isLoading?: boolean;
}) => {
  // The width of the window on phones. In browsers the app may be narrower than the window.
  const [available, setAvailable] = useState(() => getScreenDimensions().width);
  const [active, setActive] = useState(0);
  // An available width of 400 gives banners 328 wide.
  const width = available * PART_OF_WIDTH;
  // The step must equal snapToInterval, and the inset the strip's horizontal padding; otherwise
  // the reported page and the visible one drift apart.
  const strip = { count: data.length, width, step: width + GAP, inset: space.lg };
  // An undefined first entry leaves the last dot selected. onLayout is taken out of the rest
  // because measure has to call it too.
  const { onLayout, ...follow } = usePagesInView(strip, ([came]) => {
    if (came !== undefined) setActive(came);
  });
  const measure = (event: LayoutChangeEvent) => {
    setAvailable(event.nativeEvent.layout.width);
    onLayout(event);
  };
  // Runs when the finger lifts, so view is the page last reported by then, not necessarily the one
  // where the strip comes to rest.
  const logDrag = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onSlideHeader({
      trigger: 'slider_header',
      event: 'scroll',
      view: active,
      contentOffset: JSON.stringify(nativeEvent.contentOffset),
      contentSize: JSON.stringify(nativeEvent.contentSize),
    });

  // The onScrollEndDrag after the spread would replace one coming from follow.
  return (
    <View style={styles.carousel} onLayout={measure}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={width + GAP}
        snapToAlignment="start"
        {...follow}
        onScrollEndDrag={logDrag}
        style={styles.strip}
        contentContainerStyle={styles.banners}
      >
        {data.map(({ accessibilityLabel, onPress, ...banner }) => (
          <Pressable
            key={accessibilityLabel}
            accessibilityRole={onPress ? 'button' : 'image'}
            accessibilityLabel={accessibilityLabel}
            accessibilityHint={onPress && 'Clique no banner para saber mais'}
            disabled={!onPress}
            onPress={onPress}
            style={({ pressed }) => [{ width }, pressed && styles.pressed]}
          >
            <Banner {...banner} isLoading={isLoading} />
          </Pressable>
        ))}
      </ScrollView>
      <Dots count={data.length} selected={active} />
    </View>
  );
};

const styles = StyleSheet.create({
  // Removes the page's margin, so that the strip reaches both edges of the screen.
  carousel: { marginHorizontal: -space.lg, gap: space.sm },
  strip: { minHeight: 120 },
  banners: { gap: GAP, paddingHorizontal: space.lg },
  pressed: { opacity: 0.72 },
});
