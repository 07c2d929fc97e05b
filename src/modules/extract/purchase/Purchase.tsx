/*
 * Composes the page of a purchase from its sections. `isFromSbe` decides on both the badge and the
 * rating, so a purchase with that flag has neither. The sections get their data from the params,
 * and the documents section receives them all, since it also needs the sending rights and limits.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import type { PurchaseDetailParams } from '@/routes/extract';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { PurchaseDocuments } from '../documents/PurchaseDocuments';
import { ServiceRating } from '../rating/ServiceRating';
import { PurchasedProducts } from './PurchasedProducts';
import { PurchaseSummary } from './PurchaseSummary';

/** All parts of the details of a purchase. */
export const Purchase = (purchase: Required<PurchaseDetailParams>) => {
  const { detail, isFromSbe } = purchase;
  const { goBack } = useNavigation();
  return (
    <View style={styles.sections}>
      <PurchaseSummary detail={detail} hasBadge={!isFromSbe} />
      <PurchaseDocuments {...purchase} />
      <PurchasedProducts items={detail.items} payment={detail.payment} />
      <View style={styles.back}>
        <Button variant="terciary" label="Voltar" onPress={goBack} />
      </View>
      {!isFromSbe && <ServiceRating detail={detail} />}
    </View>
  );
};

const { border, palette, space } = theme.v2;

/**
 * The hairline border belongs to a view around the back button, not to the button. The view is
 * there even when no rating follows.
 */
const styles = StyleSheet.create({
  sections: { gap: space.xl },
  back: {
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[200],
    borderRadius: border.radius.md,
  },
});
