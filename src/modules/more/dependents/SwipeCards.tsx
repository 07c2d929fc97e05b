/*
 * Mounts a paged horizontal list in an overlay while `visible` is true and unmounts it otherwise,
 * so each opening starts afresh at `cardIndex`. Scroll events are turned into a page number, which
 * selects the current card and the highlighted dot. The parent owns the visibility; the back press
 * and the close button only call its setter.
 */
import { useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Button } from '@/components/Button';
import { pageShown } from '@/components/carousel';
import { Overlay } from '@/components/Overlay';
import type { UserCard } from '@/services/beneficiary';
import { theme } from '@/theme';
import { CardPage } from './CardPage';

interface SwipeCardsProps {
  visible?: boolean;
  setVisible: (isVisible: boolean) => void;
  /** The position in `family` of the card that is shown first. */
  cardIndex: number;
  family?: readonly UserCard[];
}

/**
 * One shared array, so that an omitted `family` stays the same object between renders.
 */
const NOBODY: readonly UserCard[] = [];

/** Shows the family's cards one at a time. The user swipes to see the others. */
export const SwipeCards = ({ visible = false, family = NOBODY, ...cards }: SwipeCardsProps) =>
  visible ? <Carousel {...cards} family={family} /> : null;

const Carousel = ({
  setVisible,
  cardIndex,
  family,
}: Required<Omit<SwipeCardsProps, 'visible'>>) => {
  const { width: window } = useWindowDimensions();
  // `cardIndex` is only the starting value. From then on scrolling decides.
  const [current, setCurrent] = useState(cardIndex);
  // The panel leaves space.lg free on both sides and is at most 400 wide. Its own padding is then
  // taken off to get the width of one page, so a panel of 400 holds pages of 400 minus twice
  // space.md.
  const width = Math.min(window - 2 * space.lg, 400) - 2 * space.md;
  const close = () => setVisible(false);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = pageShown(nativeEvent.contentOffset.x, width);
    // Compared with undefined because page 0 is valid and a plain truth test would drop it.
    // Without a page the last one stays current.
    if (page !== undefined) setCurrent(page);
  };

  // getItemLayout lets the list open at a later card without measuring the ones before it. The
  // start is clamped to the family: index 3 with two cards becomes 1, and an empty family gives 0.
  return (
    <Overlay open onPressBack={close}>
      <View style={[styles.panel, { width: width + 2 * space.md }]}>
        <FlatList
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          data={family}
          keyExtractor={(_, place) => String(place)}
          initialScrollIndex={Math.min(cardIndex, Math.max(family.length - 1, 0))}
          getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
          scrollEventThrottle={16}
          onScroll={follow}
          renderItem={({ item, index }) => (
            <CardPage card={item} width={width} isCurrent={index === current} />
          )}
          style={{ width, flexGrow: 0 }}
        />
        {family.length !== 1 && (
          <View style={styles.dots} aria-hidden>
            {family.map((_, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: each dot stands for a position
              <View key={place} style={[styles.dot, place === current && styles.selected]} />
            ))}
          </View>
        )}
        <Button variant="terciary" label="Fechar" onPress={close} />
      </View>
    </Overlay>
  );
};

const { palette, border, space } = theme.v2;

/**
 * `selected` follows `dot` in the style array, so its width of 16 replaces the 6 and the current
 * dot becomes a short bar.
 */
const styles = StyleSheet.create({
  panel: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderRadius: border.radius.md,
    backgroundColor: palette.neutral.white,
  },
  dots: { flexDirection: 'row', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: palette.neutral[400] },
  selected: { width: 16, backgroundColor: palette.primaryVorna.key },
});
