/*
 * Lays the family's cards over the page as a vertical pager with a column of dots and a cross. The
 * window's height is the length of a page, and the list layout, the page style and the calculation
 * of the current page all depend on that same value. Scrolling updates only the dots; the list
 * itself is never steered by the state.
 */
import X from 'lucide-react-native/icons/x';
import { memo, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { pageShown } from '@/components/carousel';
import { IconButton } from '@/components/IconButton';
import { Overlay } from '@/components/Overlay';
import { PageDots } from '@/components/PageDots';
import { useInsets } from '@/components/Screen';
import { usePausedRecording } from '@/services/session-recording';
import { theme } from '@/theme';
import { Card, type CardRecord } from './Card';
import { widthPercentageToDP } from './windowPercentage';

const { white } = theme.palette.common;

interface SwipeCardsProps {
  visible?: boolean;
  /** The position in the family of the card that is shown first. */
  cardIndex?: number;
  /** Called with false when the cross is pressed. Nothing else closes the cards. */
  setVisible: (isVisible: boolean) => void;
  family?: readonly CardRecord[];
}

/**
 * One shared array, so that the default is not a new list at each render.
 */
const NOBODY: readonly CardRecord[] = [];

/** The family's cards one below the other, each filling the screen. */
export const SwipeCards = memo(function SwipeCards({
  visible = true,
  cardIndex = 0,
  setVisible,
  family = NOBODY,
}: SwipeCardsProps) {
  if (!visible) return null;
  return (
    <Overlay open label="Cartões da família">
      <Pages cardIndex={cardIndex} family={family} onClose={() => setVisible(false)} />
    </Overlay>
  );
});

type PagesProps = { cardIndex: number; family: readonly CardRecord[]; onClose: () => void };

/**
 * Kept apart from `SwipeCards` so that its state begins anew whenever the cards are opened.
 */
const Pages = ({ cardIndex, family, onClose }: PagesProps) => {
  const { width, height } = useWindowDimensions();
  // `cardIndex` counts only for the first render. Later changes of it move neither the dots nor
  // the list.
  const [position, setPosition] = useState(cardIndex);
  const { top } = useInsets();
  usePausedRecording();

  const shift = widthPercentageToDP(width <= NARROW_WINDOW ? '-5%' : '0%');
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Without a page the last dot stays selected.
    const page = pageShown(nativeEvent.contentOffset.y, height);
    if (page !== undefined) setPosition(page);
  };

  // The start index is held within the list: index 5 in a family of three becomes 2, and an empty
  // family gives 0. `getItemLayout` lets the list begin at a page it has not measured, so in a
  // window 800 high page 2 starts at 1600. The cross keeps a tenth of the width from the edge, or
  // more at the top if the inset is larger: a width of 390 gives 39, but an inset of 47 wins.
  return (
    <View style={[styles.strip, { width, height }]}>
      <View style={styles.dots}>
        <PageDots isColumn size={12} color={white} count={family.length} selected={position} />
      </View>
      <View style={[styles.cards, { transform: [{ translateX: shift }] }]}>
        <FlatList
          data={family}
          keyExtractor={(_, place) => String(place)}
          renderItem={({ item }) => (
            <View
              accessible
              accessibilityLabel={`Beneficiário ${item.name || 'EMPRESA'}`}
              style={[styles.page, { height }]}
            >
              <Card {...item} />
            </View>
          )}
          pagingEnabled
          showsVerticalScrollIndicator={false}
          initialScrollIndex={Math.min(cardIndex, Math.max(family.length - 1, 0))}
          getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
          scrollEventThrottle={16}
          onScroll={follow}
        />
      </View>
      <View style={[styles.close, { top: Math.max(width / 10, top), right: width / 10 }]}>
        <IconButton accessibilityLabel="Fechar" onPress={onClose}>
          <X size={20} color={white} />
        </IconButton>
      </View>
    </View>
  );
};

/**
 * Windows up to and including this width shift the cards to the left.
 */
const NARROW_WINDOW = 375;

const styles = StyleSheet.create({
  // Darkens the page behind the white dots and the white cross.
  strip: { flexDirection: 'row', paddingRight: 30, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  dots: { justifyContent: 'center', marginLeft: 10 },
  cards: { flex: 1, alignItems: 'center', marginLeft: 20 },
  page: { width: 330, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', zIndex: 1 },
});
