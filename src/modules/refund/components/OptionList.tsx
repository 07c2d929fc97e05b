import { memo } from 'react';
import { FlatList } from 'react-native';
import { PullToRefresh } from '@/components/PullToRefresh';
import { OptionListItem } from './OptionListItem';

export type Option = { readonly id?: string | null; readonly name?: string | null };

export interface OptionListProps<Item extends Option> {
  data: readonly Item[];
  /** The id of the chosen option. */
  chosenId?: string | null;
  onRefresh: () => void;
  onPress: (item: Item) => void;
  /** The first part of the test ids of the list and of its items. */
  names: { readonly list: string; readonly item: string };
}

const List = <Item extends Option>({
  data,
  chosenId,
  onRefresh,
  onPress,
  names,
}: OptionListProps<Item>) => (
  <FlatList
    testID={`${names.list}-list`}
    accessibilityRole="radiogroup"
    data={data}
    keyExtractor={(_, place) => String(place)}
    renderItem={({ item }) => (
      <OptionListItem
        name={item.name ?? ''}
        selected={Boolean(chosenId) && item.id === chosenId}
        onPress={() => onPress(item)}
        testName={names.item}
      />
    )}
    refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} />}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: 90 }}
  />
);

// The type of `memo` has no type parameters, so they are added again.
export const OptionList = memo(List) as typeof List;
