/*
 * Shows found products in the shared `ProductList`, with a title above, a rule between rows and
 * `NotFoundError` as the empty state. `data` and `onRefresh` stay with the list, and the two
 * remaining callbacks go to each `ProductItem`.
 */
import { View } from 'react-native';
import { Hr } from '@/components/Hr';
import { NotFoundError } from '@/components/QueryOutcome';
import { TheText } from '@/components/TheText';
import type { ParsedProduct } from '@/records/product';
import { ProductItem } from '../../product/classic/ProductItem';
import { ProductList } from '../../product/classic/ProductList';

/**
 * A prop added here also reaches each `ProductItem` through `...row`, unless `MedicationList`
 * takes it out first.
 */
interface MedicationListProps {
  data: readonly ParsedProduct[];
  onRefresh: () => void;
  setProduct: (product: ParsedProduct) => void;
  setVisibleInformation: (isVisible: boolean) => void;
}

/** The results of a search, in the old interface. */
export const MedicationList = ({ data, onRefresh, ...row }: MedicationListProps) => (
  <ProductList
    data={data}
    onRefresh={onRefresh}
    renderProduct={(item) => <ProductItem item={item} {...row} />}
    separator={Hr}
    header={<MedicationHeaderList />}
    empty={<NotFoundError />}
  />
);

/**
 * The title is used both as the visible text and as the spoken label, so the two can't drift
 * apart.
 */
const MedicationHeaderList = ({ title = 'Resultado da busca' }: { title?: string }) => (
  <View>
    <View style={{ padding: 16 }}>
      <TheText variant="h4" accessibilityRole="header" accessibilityLabel={title}>
        {title}
      </TheText>
    </View>
    <Hr />
  </View>
);
