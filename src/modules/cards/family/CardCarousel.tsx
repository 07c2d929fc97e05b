/*
 * Pages sideways through the cards in a full-screen modal, starting at the one that was pressed.
 * Each page takes the window's size, which is also the step by which the list scrolls.
 */
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { TheModal } from '@/components/TheModal';
import type { FamilyCard } from '@/records/card';
import { FamilyCardFace } from './FamilyCardFace';

interface CardCarouselProps {
  /**
   * Must be the same list, in the same order, that `first` was counted in.
   */
  cards: readonly FamilyCard[];
  /** Where it opens. */
  first: number;
  onClose: () => void;
}

/** The family's cards one by one, each as wide as the screen. */
export const CardCarousel = ({ cards, first, onClose }: CardCarouselProps) => {
  const { width, height } = useWindowDimensions();
  // getItemLayout lets the list open at a card that it has not measured yet. In a window 400 wide,
  // index 2 starts at offset 800.
  return (
    <TheModal open mobileFullScreen contentPadding={false} bgcolor="white" onClose={onClose}>
      <FlatList
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={cards}
        keyExtractor={(card, position) => card.id ?? String(position)}
        initialScrollIndex={first}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        renderItem={({ item }) => (
          <View style={[styles.page, { width, height }]}>
            <FamilyCardFace card={item} />
          </View>
        )}
      />
    </TheModal>
  );
};

const styles = StyleSheet.create({ page: { justifyContent: 'center', paddingHorizontal: 24 } });
