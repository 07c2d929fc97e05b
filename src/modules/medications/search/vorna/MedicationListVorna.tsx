import PillBottle from 'lucide-react-native/icons/pill-bottle';
import { StyleSheet, View } from 'react-native';
import { IconTile } from '@/components/icons';
import { EmptyBlock } from '@/components/Notice';
import { SectionTitle } from '@/components/SectionTitle';
import type { ParsedProduct } from '@/records/product';
import { theme } from '@/theme';
import { ProductList } from '../../product/vorna/ProductList';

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
    header={
      <View style={styles.heading}>
        <SectionTitle>Resultado da busca</SectionTitle>
      </View>
    }
    empty={
      <EmptyBlock
        picture={
          <IconTile size={64}>
            <PillBottle size={28} color={palette.primaryVorna.key} />
          </IconTile>
        }
      >
        Nenhum resultado encontrado.
      </EmptyBlock>
    }
  />
);

const { palette, space } = theme.v2;

const styles = StyleSheet.create({
  heading: { paddingTop: space.xs, paddingHorizontal: space.lg },
});
