import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useInsets } from '@/components/Screen';
import type { UserCard } from '@/services/beneficiary';
import { ItemDependentCard } from './ItemDependentCard';

interface FamilyListProps {
  data?: readonly UserCard[];
  /** Called with true when a card is pressed. `setCardIndex` gets the card's position in the list. */
  setVisible?: (isVisible: boolean) => void;
  setCardIndex?: (index: number) => void;
  /** Shown above the list, and scrolls with it. */
  header?: ReactElement;
}

export const FamilyList = ({ data = [], setVisible, setCardIndex, header }: FamilyListProps) => {
  const { bottom } = useInsets();
  return (
    <FlatList
      data={data}
      keyExtractor={(_, position) => String(position)}
      contentContainerStyle={[styles.list, { paddingBottom: bottom + 32 }]}
      ListHeaderComponent={header}
      renderItem={({ item, index }) => (
        <ItemDependentCard
          {...item}
          onCardPress={() => {
            setCardIndex?.(index);
            setVisible?.(true);
          }}
        />
      )}
    />
  );
};

const styles = StyleSheet.create({ list: { gap: 8, paddingHorizontal: 16 } });
