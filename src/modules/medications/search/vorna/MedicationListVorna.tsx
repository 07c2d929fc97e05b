/*
 * Gives the shared product list the heading and the empty notice of a search. It holds no state:
 * the caller owns the products, the loading mark and the reactions to taps.
 */
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/components/SectionTitle';
import type { ParsedProduct } from '@/records/product';
import { theme } from '@/theme';
import { ProductList } from '../../product/vorna/ProductList';
import { NothingFound } from './NothingFound';

/**
 * Apart from `loading`, which becomes `isRefreshing`, each prop is spread into `ProductList` under
 * its own name. A prop renamed here must be renamed there too.
 */
interface MedicationListProps {
  data: readonly ParsedProduct[];
  loading: boolean;
  onRefresh: () => void;
  setProduct: (product: ParsedProduct) => void;
  setVisibleInformation: (isVisible: boolean) => void;
}

/** The results of a search, in the new interface. */
export const MedicationListVorna = ({ loading, ...list }: MedicationListProps) => (
  <ProductList
    {...list}
    isRefreshing={loading}
    header={
      <View style={styles.heading}>
        <SectionTitle accessibilityLabel="Resultado da busca">Resultado da busca</SectionTitle>
      </View>
    }
    empty={
      <NothingFound
        accessibilityLabel="Nenhum resultado encontrado"
        text="Nenhum resultado encontrado."
      />
    }
  />
);

/**
 * Taken from the theme before `styles`, which needs it as soon as the module loads.
 */
const { space } = theme.v2;

const styles = StyleSheet.create({
  heading: { paddingTop: space.md, paddingHorizontal: space.lg },
});
