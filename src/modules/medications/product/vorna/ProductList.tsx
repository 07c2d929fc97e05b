/*
 * Renders products as a scrolling list with pull to refresh, a line between rows, and elements
 * from the caller for the header and the empty state. The list's own props are taken out first,
 * and the rest goes unchanged to each `ProductItemVorna`. Loading and refreshing are the caller's
 * task, as the list holds no data of its own.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/components/PullToRefresh';
import { useInsets } from '@/components/Screen';
import type { ParsedProduct } from '@/records/product';
import { theme } from '@/theme';
import type { ProductItemProps } from '../props';
import { ProductItemVorna } from './ProductItemVorna';

/**
 * Whatever `ProductItemProps` gains is also required here and reaches the rows through `...row`.
 * Only `item` is left out, since the list fills it in from `data`.
 */
interface ProductListProps extends Omit<ProductItemProps, 'item'> {
  data: readonly ParsedProduct[];
  isRefreshing: boolean;
  onRefresh: () => void;
  header?: ReactElement;
  empty: ReactElement;
}

/** The new interface's list of products. */
export const ProductList = ({
  data,
  isRefreshing,
  onRefresh,
  header,
  empty,
  ...row
}: ProductListProps) => {
  const { bottom } = useInsets();
  // Keys are positions, so duplicate products cause no key clash, but a row's state would stay
  // with its position when `data` changes. "handled" lets a press reach a row while the keyboard
  // is open, instead of only closing the keyboard.
  return (
    <FlatList
      data={data}
      keyExtractor={(_, position) => String(position)}
      renderItem={({ item }) => <ProductItemVorna item={item} {...row} />}
      ItemSeparatorComponent={Line}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={{ paddingBottom: bottom + space.md }}
      refreshControl={
        <PullToRefresh
          refreshing={isRefreshing}
          onRefresh={onRefresh}
          color={palette.primaryVorna.key}
        />
      }
    />
  );
};

/**
 * Defined at module level so that its identity is stable. A component created during render would
 * be mounted anew each time.
 */
const Line = () => <View style={styles.line} />;

const { palette, space, border } = theme.v2;

const styles = StyleSheet.create({
  line: {
    height: border.width.hairline,
    marginHorizontal: space.lg,
    backgroundColor: palette.neutral[100],
  },
});
