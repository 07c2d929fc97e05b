/*
 * Stacks the sections of a purchase and hands each one the part of the data it needs. `isFromSbe`
 * removes two things together, the badge in the summary and the rating. The back button closes the
 * list.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import type { PurchaseDetailParams } from '@/routes/extract';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { PurchaseDocuments } from './PurchaseDocuments';
import { PurchasedProducts } from './PurchasedProducts';
import { PurchaseSummary } from './PurchaseSummary';
import { ServiceRating } from './ServiceRating';

/** All of a purchase, from top to bottom. */
export const Purchase = (purchase: Required<PurchaseDetailParams>) => {
  // `purchase` is also kept whole, because the documents section is given all of the params, not
  // just the detail.
  const { detail, isFromSbe } = purchase;
  const { goBack } = useNavigation();
  return (
    <View style={styles.sections}>
      <PurchaseSummary detail={detail} hasBadge={!isFromSbe} />
      <PurchaseDocuments {...purchase} />
      <PurchasedProducts items={detail.items} payment={detail.payment} />
      {!isFromSbe && <ServiceRating detail={detail} />}
      <Button variant="secondary" label="Voltar" onPress={goBack} />
    </View>
  );
};

const styles = StyleSheet.create({ sections: { gap: theme.v2.space.xl } });
