import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Col, Row } from '@/components/Grid';
import { TheText } from '@/components/TheText';
import type { AccountStatement } from '@/records/wallet';
import { formatCurrency } from '@/services/brazil';
import { readDate } from '@/services/dates';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';

interface ExtractItemProps {
  purchaseDate: AccountStatement['transactionDate'];
  description: AccountStatement['description'];
  transactionStatus: AccountStatement['transactionStatus'];
  price: AccountStatement['transactionValue'];
}

/** One entry; what was not approved is struck through. */
export const ExtractItem = memo(function ExtractItem({
  purchaseDate,
  description,
  transactionStatus,
  price,
}: ExtractItemProps) {
  const text = transactionStatus !== 'APPROVED' && styles.struck;
  return (
    <Row accessible style={styles.row}>
      <Col xs={2}>
        <TheText variant="body2" style={text}>
          {readDate(purchaseDate)?.format('DD/MM')}
        </TheText>
      </Col>
      <Col xs={7}>
        <TheText color="textSecondary" style={text}>
          {allFirstLettersUpperCase(description)}
        </TheText>
      </Col>
      <Col xs={3} style={styles.price}>
        <TheText color="textSecondary" style={text}>
          {price == null ? '' : formatCurrency(Number(price))}
        </TheText>
      </Col>
    </Row>
  );
});

const styles = StyleSheet.create({
  row: {
    paddingVertical: 16,
    marginHorizontal: 16,
    width: 'auto',
    borderBottomWidth: 1,
    borderBottomColor: theme.palette.background.greyLight,
  },
  price: { alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
});
