import { StyleSheet, View } from 'react-native';
import { EmptyBlock } from '@/components/Notice';
import { SectionTitle } from '@/components/SectionTitle';
import type { ParsedProduct } from '@/records/product';
import { theme } from '@/theme';
import { ProductList } from '../../product/vorna/ProductList';
import { MedicinePicture } from './MedicinePicture';

interface MedicationListProps {
  data: readonly ParsedProduct[];
  loading: boolean;
  onRefresh: () => void;
  setProduct: (product: ParsedProduct) => void;
  setVisibleInformation: (isVisible: boolean) => void;
}

/** What a search has found. */
export const MedicationListVorna = ({ loading, ...list }: MedicationListProps) => (
  <ProductList
    {...list}
    isRefreshing={loading}
    header={<ResultTitle />}
    empty={<EmptyBlock picture={<MedicinePicture />}>Nenhum resultado encontrado.</EmptyBlock>}
  />
);

/** Stands there already while the products are on their way. */
export const ResultTitle = () => (
  <View style={styles.heading}>
    <SectionTitle>Resultado da busca</SectionTitle>
  </View>
);

const { space } = theme.v2;

const styles = StyleSheet.create({
  heading: { paddingTop: space.xs, paddingHorizontal: space.lg },
});
