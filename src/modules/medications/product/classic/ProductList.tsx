/*
 * Wraps a scrolling list with pull to refresh, and leaves the look of each product, the gaps and
 * the empty state to its caller.
 */
import type { ComponentType, ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { PullToRefresh } from '@/components/PullToRefresh';
import { useInsets } from '@/components/Screen';
import type { ParsedProduct } from '@/records/product';

interface ProductListProps {
  data: readonly ParsedProduct[];
  onRefresh: () => void;
  renderProduct: (product: ParsedProduct) => ReactElement;
  separator?: ComponentType;
  /**
   * Shown only above at least one product; with no data, `empty` stands alone.
   */
  header?: ReactElement;
  empty: ReactElement;
}

/** The old interface's list of products. */
export const ProductList = ({
  data,
  onRefresh,
  renderProduct,
  separator,
  header,
  empty,
}: ProductListProps) => {
  const { bottom } = useInsets();
  // Keys are positions, so a product that occurs twice causes no clash. In return, any state
  // inside a row belongs to its place and not to its product.
  return (
    <FlatList
      data={data}
      keyExtractor={(_, position) => String(position)}
      renderItem={({ item }) => renderProduct(item)}
      ItemSeparatorComponent={separator}
      ListHeaderComponent={data.length > 0 ? header : undefined}
      ListEmptyComponent={empty}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={{ paddingBottom: bottom + 16 }}
      refreshControl={
        // `refreshing` is always false, because an animation replaces the list while products are loaded.
        <PullToRefresh refreshing={false} onRefresh={onRefresh} />
      }
    />
  );
};

const styles = StyleSheet.create({ list: { flex: 1, width: '100%' } });
