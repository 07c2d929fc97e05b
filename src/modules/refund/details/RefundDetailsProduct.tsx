/*
 * Draws one product of a request from plain props, with a line below it to part it from the next.
 * Maker and description take no room if they are null or undefined, and a missing name leaves just
 * the quantity. `reasons` must be an array, since it is mapped without a check; an empty one adds
 * nothing. The row of the value stays in place without an amount, with only its caption.
 */
import { StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { GenericMark } from '@/components/icons';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import { numberWithZeroLeft } from '@/services/text';
import { theme } from '@/theme';
import type { CompleteRefundProduct } from '../models/requests';

/** A product of a request. If it is not refunded, it says why. */
export const RefundDetailsProduct = ({
  name,
  description,
  industryName,
  quantity,
  value,
  isGeneric,
  reasons,
}: CompleteRefundProduct) => (
  <>
    <View testID="componentRefundDetailsProduct" style={styles.product}>
      <View style={styles.title}>
        <View style={styles.name}>
          <TheText variant="body2" color="textSecondary" weight="medium" numberOfLines={2}>
            {`${numberWithZeroLeft(quantity)} ${name ?? ''}`}
          </TheText>
        </View>
        {isGeneric && <GenericMark color={theme.palette.warning.light} />}
      </View>
      {industryName && (
        <TheText variant="body2" color="darkgrey">
          {industryName}
        </TheText>
      )}
      {description && (
        <View style={styles.description}>
          <TheText variant="body2" color="darkgrey">
            {description}
          </TheText>
        </View>
      )}
      {reasons.map((reason) => (
        <TheText key={reason.id} variant="body2" weight="bold" style={styles.reason}>
          {reason.description}
        </TheText>
      ))}
      <View style={styles.value}>
        <TheText variant="body2" color="darkgrey">
          valor
        </TheText>
        <TheText color="textSecondary" weight="medium">
          {value ? formatCurrency(value) : ''}
        </TheText>
      </View>
    </View>
    <Hr />
  </>
);

/**
 * `name` may shrink but doesn't grow: the generic mark follows directly after a short name, and a
 * long one wraps within two lines in place of pushing the mark out. The `gap` of `product` counts
 * only between parts that are drawn, so an absent maker leaves no hole.
 */
const styles = StyleSheet.create({
  product: { gap: 4, paddingHorizontal: 24 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  description: { width: '85%' },
  // A lighter red could not be read at this size.
  reason: { color: theme.palette.error.dark },
  value: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
