/*
 * Holds the result of the last search and shows it as cards. SearchProducts filters the data and
 * hands the result back through onFilter. A press on a card marks the registration as visible and
 * puts the product into the programs context.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';
import { useInsets } from '@/components/Screen';
import { theme } from '@/theme';
import type { EligibleProduct } from '../documents';
import { usePrograms } from '../ProgramsProvider';
import { CardProducts } from './CardProducts';
import { SearchNotFound } from './SearchNotFound';
import { SearchProducts } from './SearchProducts';

interface ProductListProps {
  data: readonly EligibleProduct[];
  arrowOnPress: () => void;
  setIsVisible: (isVisible: boolean) => void;
}

/** Lists the products below a search field. */
export const ProductList = ({ data, arrowOnPress, setIsVisible }: ProductListProps) => {
  const { setProductToRegister } = usePrograms();
  const { bottom } = useInsets();
  // The result is stored with the array it came from. If a search has left 3 of 20 products and a
  // new array then arrives, "of" no longer matches, so the whole new array is shown until the next
  // onFilter. The comparison is by reference, so no effect has to reset the state.
  const [found, setFound] = useState({ of: data, products: data });
  const shown = found.of === data ? found.products : data;

  const choose = (product: EligibleProduct) => {
    setIsVisible(true);
    setProductToRegister(product);
  };

  return (
    <>
      <SearchProducts
        data={data}
        onFilter={(products) => setFound({ of: data, products })}
        arrowOnPress={arrowOnPress}
      />
      {shown.length === 0 ? (
        <SearchNotFound isSearch />
      ) : (
        <FlatList
          data={shown}
          keyExtractor={({ id }, position) => id ?? String(position)}
          renderItem={({ item }) => <CardProducts data={item} onPress={() => choose(item)} />}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: bottom + theme.v2.space.xl }}
        />
      )}
    </>
  );
};
