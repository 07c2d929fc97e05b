import type { ComponentType, ReactElement } from 'react';
import { FlatList, RefreshControl, StyleSheet } from 'react-native';
import { useInsets } from '@/components/Screen';
import type { ParsedProduct } from '@/records/product';
import { theme } from '@/theme';

interface ProductListProps {
  data: readonly ParsedProduct[];
  onRefresh: () => void;
  renderProduct: (product: ParsedProduct) => ReactElement;
  separator?: ComponentType;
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
  const color = theme.palette.primary.main;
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
        <RefreshControl
          refreshing={false}
          onRefresh={onRefresh}
          tintColor={color}
          colors={[color]}
        />
      }
    />
  );
};

const styles = StyleSheet.create({ list: { flex: 1, width: '100%' } });
