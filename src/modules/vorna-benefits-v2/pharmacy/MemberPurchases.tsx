/*
 * Shows a family member's purchases on a card, with a total that opens to the split by payer. The
 * sum and the split come from the same `memberTotal` result, which also feeds the logged event, so
 * the three agree. Without purchases, a short text takes the place of the total and nothing can be
 * opened.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Money } from '@/components/Money';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import { TotalBalanceItem } from '@/flows/statement';
import { logEvent } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import type { MemberExtract } from '@/services/statement';
import { theme } from '@/theme';
import { memberTotal } from './familyTotal';
import { PharmacyExtractItem } from './PharmacyExtractItem';

const { palette, space } = theme.v2;

/**
 * `month` is not displayed. It only goes into the logged event as the reference month.
 */
type Props = { member: MemberExtract; month: string };

/** The purchases of a family member in the cycle. */
export const MemberPurchases = ({ member, month }: Props) => {
  const [{ beneficiary }] = useBeneficiaryService();
  // Kept while the card stays mounted, even if `member` changes. That is why the split also checks
  // for purchases: an open card that gets an empty month must not show it.
  const [isOpen, setIsOpen] = useState(false);
  const total = memberTotal(member);
  const Icon = isOpen ? ChevronUp : ChevronDown;

  const toggle = () => {
    // The beneficiary is not among the dependents and has to be added. `dependents` may be
    // missing.
    const family = [beneficiary, ...(beneficiary.dependents ?? [])];
    // The statement's member is matched to a person by card number, as the event needs the
    // person's id.
    const person = family.find((one) => one?.activeCard?.number === member.cardNumber);
    // Sent on closing as well as on opening. If nobody has the card, the id is null and the event
    // still goes out.
    logEvent('clique_exibir_detalhes_gastos', {
      id_beneficiario: person?.id ?? null,
      mes_referencia: month,
      total_pago_folha: total.paidInSheet,
      total_pago_vista: total.cash,
      total_pago_empresa: total.paidCompany,
    });
    setIsOpen(!isOpen);
  };

  return (
    <Surface outlined style={styles.card}>
      <VornaText kind="secondary" tone="quiet" accessibilityRole="header" style={styles.name}>
        {member.name.toLocaleUpperCase('pt-BR')}
      </VornaText>
      {member.data.map((purchase, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the whole list changes at once
        <PharmacyExtractItem key={position} purchase={purchase} />
      ))}
      {member.data.length === 0 ? (
        <VornaText kind="secondary" tone="quiet" style={styles.empty}>
          Nenhuma compra neste mês
        </VornaText>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityHint="Mostra ou esconde quem pagou"
          aria-expanded={isOpen}
          onPress={toggle}
          style={({ pressed }) => [styles.total, pressed && styles.pressed]}
        >
          <VornaText kind="strong" style={styles.label}>
            Total
          </VornaText>
          <Money amount={total.total} />
          <Icon size={16} color={palette.neutral[600]} />
        </Pressable>
      )}
      {isOpen && member.data.length > 0 && <TotalBalanceItem {...total} />}
    </Surface>
  );
};

/**
 * The label takes the free width, which pushes the amount and the arrow to the right edge.
 */
const styles = StyleSheet.create({
  card: { gap: space.xxs },
  name: { letterSpacing: 0.5 },
  empty: { paddingVertical: space.xs },
  total: { flexDirection: 'row', alignItems: 'center', gap: space.xs, minHeight: 48 },
  label: { flex: 1 },
  pressed: { opacity: 0.72 },
});
