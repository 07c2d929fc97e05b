/*
 * Shows one product with its quantity, name and price, and on demand its maker, description and
 * payment shares. The caller holds the switch, so all rows open and close together.
 */
import { StyleSheet, View } from 'react-native';
import { Money } from '@/components/Money';
import { VornaText } from '@/components/VornaText';
import type { PurchasedItem } from '@/records/purchase';
import { theme } from '@/theme';
import { PaymentRows } from './PaymentRows';

const { space } = theme.v2;

/**
 * A missing quantity counts as 1, while a 0 stays 0. The item itself is passed as the payment,
 * because it carries the same share fields as a whole purchase.
 */
export const ProductRow = ({ item, hasDetails }: { item: PurchasedItem; hasDetails: boolean }) => (
  <View style={styles.product}>
    <View accessible style={styles.row}>
      <VornaText tone="quiet">{item.quantity ?? 1}</VornaText>
      <VornaText style={styles.name}>{item.name}</VornaText>
      <Money amount={item.price} />
    </View>
    {hasDetails && (
      <>
        {item.industry && (
          <VornaText kind="secondary" tone="quiet">
            {item.industry}
          </VornaText>
        )}
        {item.description && (
          <VornaText kind="secondary" tone="quiet">
            {item.description}
          </VornaText>
        )}
        <PaymentRows payment={item} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  product: { gap: space.xs },
  row: { flexDirection: 'row', gap: space.xs },
  name: { flex: 1 },
});
