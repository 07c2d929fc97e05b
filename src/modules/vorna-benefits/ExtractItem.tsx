/*
 * Lays out one statement entry as a row of date, name and price. The fields come as separate
 * props, so memo compares these four and not the entry object, and a row whose fields are
 * unchanged is not drawn again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TheText } from '@/components/TheText';
import type { AccountStatement } from '@/records/wallet';
import { formatCurrency } from '@/services/brazil';
import { readDate } from '@/services/dates';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';

interface ExtractItemProps {
  purchaseDate: AccountStatement['transactionDate'];
  description: AccountStatement['description'];
  /**
   * Anything but 'APPROVED' strikes the texts through, a missing status included.
   */
  transactionStatus: AccountStatement['transactionStatus'];
  /**
   * Null or undefined leaves the column empty, while 0 is shown as an amount.
   */
  price: AccountStatement['transactionValue'];
}

/** An entry of the statement. All its texts are struck through if it was not approved. */
export const ExtractItem = memo(function ExtractItem({
  purchaseDate,
  description,
  transactionStatus,
  price,
}: ExtractItemProps) {
  // Either the struck style or false, which React Native ignores in a style.
  const text = transactionStatus !== 'APPROVED' && styles.struck;
  // `accessible` joins the three columns into one element, so a screen reader reads the entry as a
  // whole.
  return (
    <View accessible style={styles.row}>
      <View style={styles.date}>
        <TheText variant="body2" color="darkgrey" style={text}>
          {readDate(purchaseDate)?.format('DD/MM')}
        </TheText>
      </View>
      <View style={styles.name}>
        <TheText color="textSecondary" style={text}>
          {allFirstLettersUpperCase(description)}
        </TheText>
      </View>
      <View style={styles.price}>
        <TheText color="textSecondary" style={text}>
          {price == null ? '' : formatCurrency(price)}
        </TheText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 4,
    paddingVertical: 16,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.palette.background.greyLight,
  },
  // The columns have two, seven and three twelfths of the width, or more for long amounts.
  date: { minWidth: `${(2 / 12) * 100}%` },
  name: { flex: 1 },
  price: { minWidth: `${(3 / 12) * 100}%`, alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
});
