/*
 * Draws one request as a card that opens its details when pressed. The texts for the dates, the
 * name and the amount are prepared once and used twice, for the visible lines and for the single
 * label that screen readers say. A rejected request also gets a toggle below the summary, which
 * mounts or unmounts the reasons. The toggle stands beside the summary and not inside it, so that
 * pressing it doesn't open the details.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { RNCard } from '@/components/RNCard';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';
import { RefundPill } from '../components/RefundPill';
import type { RefundSummary } from '../models/requests';
import { refundStatus } from '../refundStatus';
import { useHasPaymentForecast } from '../useHasPaymentForecast';
import { RejectReasons } from './RejectReasons';

interface RefundListItemProps {
  refund: RefundSummary;
  onPress: () => void;
}

/** A request in the list. Rejected requests can show the reasons. */
export const RefundListItem = ({ refund, onPress }: RefundListItemProps) => {
  // A request without a status is shown as denied, with the label "REPROVADO". The toggle doesn't
  // follow from this: it depends on isRejected alone.
  const { processNumber, status = 'deny', establishmentName, value, isRejected } = refund;
  // Each card remembers this for itself. It's closed again after the list has unmounted the row,
  // as happens when it is scrolled far away.
  const [isOpen, setIsOpen] = useState(false);
  const dates = useDates(refund);
  const name = allFirstLettersUpperCase(establishmentName ?? '');
  const amount = `Valor ${formatCurrency(value)}`;
  // Points to what a press will do: up closes the reasons, down opens them.
  const Chevron = isOpen ? ChevronUp : ChevronDown;

  return (
    <RNCard raised={1} style={styles.card}>
      <Pressable
        testID="RefundListItem-onPress"
        accessibilityRole="button"
        accessibilityLabel={[
          `Processo ${processNumber}`,
          refundStatus[status].label.toLowerCase(),
          ...dates,
          name,
          amount,
        ].join(', ')}
        onPress={onPress}
        style={({ pressed }) => [styles.summary, pressed && styles.pressed]}
      >
        <View style={styles.line}>
          <TheText color="textSecondary" weight="medium">
            Processo {processNumber}
          </TheText>
          <RefundPill status={status} testID="RefundListItem-status" />
        </View>
        <View>
          {dates.map((date) => (
            <TheText key={date} variant="body2" color="darkgrey">
              {date}
            </TheText>
          ))}
        </View>
        <View style={styles.line}>
          <View style={styles.name}>
            <TheText variant="body2" color="textSecondary">
              {name}
            </TheText>
          </View>
          <TheText variant="body2" weight="medium" color="textSecondary">
            {amount}
          </TheText>
        </View>
      </Pressable>
      {isRejected && isOpen && (
        // Hidden from screen readers, because the button of the card says the same.
        <Pressable accessible={false} focusable={false} onPress={onPress} style={styles.reasons}>
          <Hr color={theme.palette.grey.light} size={1} />
          <RejectReasons id={processNumber} />
        </Pressable>
      )}
      {isRejected && (
        <Pressable
          testID="RefundListItem-toggle"
          accessibilityRole="button"
          accessibilityLabel="Motivos da reprovação"
          aria-expanded={isOpen}
          hitSlop={8}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        >
          <Chevron size={24} color={theme.palette.primary.main} />
        </Pressable>
      )}
    </RNCard>
  );
};

/** The dates to show. Some companies show when a refund will be paid, others when it was paid. */
function useDates({ openAt, validateAt, creditAt, expectedPayment }: RefundSummary) {
  // The forecast wins if the company shows it and the request has one, even if there is also a
  // credit date. With a forecast but no expectedPayment, the credit date is used. So there is at
  // most one line about the payment.
  const hasForecast = useHasPaymentForecast();
  const payment =
    hasForecast && expectedPayment
      ? `Previsão de pagamento ${expectedPayment}`
      : creditAt && `Creditado em ${creditAt}`;
  // The order is the order on the card and in its label. A date that is undefined or null gives no
  // text and is dropped, so a request that has just been opened may show a single line. The
  // different beginnings keep the texts distinct, which matters because the card uses them as
  // keys.
  return [
    openAt && `Aberto em ${openAt}`,
    validateAt && `Validado em ${validateAt}`,
    payment,
  ].filter((date) => typeof date === 'string');
}

const styles = StyleSheet.create({
  card: { backgroundColor: theme.palette.common.white, borderRadius: 8 },
  summary: { padding: 16, gap: 12 },
  pressed: { opacity: 0.72 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  name: { flexShrink: 1 },
  reasons: { paddingHorizontal: 16, gap: 12 },
  toggle: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    marginBottom: 8,
  },
});
