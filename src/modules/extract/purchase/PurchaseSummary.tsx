/*
 * Shows the head of a purchase: an optional badge, the pharmacy's name, the total and the time.
 * Parts that may be missing are handled here, so an incomplete record still gives a readable
 * summary.
 */
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import { StyleSheet, View } from 'react-native';
import { Money } from '@/components/Money';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import type { PurchaseDetail } from '@/records/purchase';
import { readDate } from '@/services/dates';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

interface PurchaseSummaryProps {
  detail: PurchaseDetail;
  /**
   * Whether the pill with the heart icon stands above the name.
   */
  hasBadge: boolean;
}

/** The pharmacy, the amount and the time of a purchase. */
export const PurchaseSummary = ({ detail, hasBadge }: PurchaseSummaryProps) => {
  // Without a readable date the line for the time is left out. The format uses 24 hours, so five
  // past nine in the evening ends in "21:05". An empty name, like a missing one, becomes
  // "Farmácia".
  const date = readDate(detail.purchase.purchaseDate);
  return (
    <View style={styles.summary}>
      {hasBadge && (
        <StatusPill icon={<HeartPulse size={16} color={palette.neutral[700]} />}>
          Vezizuder avovarav
        </StatusPill>
      )}
      <VornaText kind="title">{detail.store.nameEstablishment || 'Farmácia'}</VornaText>
      <Money kind="balance" amount={detail.payment.total} spokenAs="Valor da compra" />
      {date && (
        <VornaText kind="secondary" tone="quiet">
          {date.format('DD/MM/YYYY - HH:mm')}
        </VornaText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ summary: { gap: space.xs } });
