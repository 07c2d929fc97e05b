/*
 * Shows one cycle of the family's purchases: a bar to change the cycle, then a skeleton, an error
 * or the result, depending on the status. When the status is ready, the sum over the members
 * stands above a section for each member. Nothing is loaded here; changing the cycle and retrying
 * go through the functions in the family object that the parent passes in. The displayed total and
 * savings are also sent to analytics.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedBlock } from '@/components/Notice';
import { RowSkeleton } from '@/components/Skeleton';
import { VornaText } from '@/components/VornaText';
import { TotalBalanceMember } from '@/flows/statement';
import { logEvent } from '@/services/analytics';
import type { useFamilyStatement } from '@/services/statement';
import { theme } from '@/theme';
import { familyTotal, savingsOf } from './familyTotal';
import { MemberPurchases } from './MemberPurchases';
import { MonthYearBar } from './MonthYearBar';

type Props = { family: ReturnType<typeof useFamilyStatement> };

/** The purchases of the family in a cycle, and who paid which part. */
export const PharmacyExtract = ({ family }: Props) => {
  const { status, members, statement, cycle, cycleTexts, reload } = family;
  const { month, isClosed } = cycleTexts;
  const total = familyTotal(members);
  const savings = savingsOf(statement);
  const isReady = status === 'ready';

  // The total object is built anew on each render, so the effect depends on the number inside it.
  // With the object itself as a dependency, the event would be logged after each render instead of
  // when the cycle or a figure changes.
  useEffect(() => {
    if (!isReady) return;
    logEvent('visualizacao_totalizador', {
      mes_referencia: month,
      total_gasto_mes: total.total,
      economia_mes: savings,
      status_ciclo: isClosed,
    });
  }, [isReady, month, total.total, savings, isClosed]);

  // Decides between the list and the text for an empty cycle. Two members without purchases still
  // get their own sections and no empty text, while a single member without purchases gets only
  // the text.
  const hasPurchases = members.some(({ data }) => data.length > 0);
  const isFamily = members.length > 1;
  return (
    <View style={styles.column}>
      {cycle && (
        <MonthYearBar {...cycleTexts} onOlder={family.selectOlder} onNewer={family.selectNewer} />
      )}
      {status === 'loading' && <RowSkeleton rows={4} hasIcon={false} />}
      {status === 'failed' && (
        <FailedBlock onRetry={() => reload()}>
          Não foi possível carregar as compras deste ciclo.
        </FailedBlock>
      )}
      {isReady && (
        <View style={[styles.total, isClosed && styles.closed]}>
          <TotalBalanceMember {...total} economy={savings} isCycleClosed={isClosed} />
        </View>
      )}
      {isReady && !hasPurchases && !isFamily && (
        <VornaText>Você ainda não fez compra neste ciclo.</VornaText>
      )}
      {isReady &&
        (hasPurchases || isFamily) &&
        members.map((member, position) => (
          <MemberPurchases
            // biome-ignore lint/suspicious/noArrayIndexKey: the members keep their positions
            key={position}
            member={member}
            month={month}
          />
        ))}
    </View>
  );
};

const { border, palette, space } = theme.v2;

const styles = StyleSheet.create({
  column: { gap: space.md },
  total: {
    padding: space.md,
    borderRadius: border.radius.md,
    backgroundColor: palette.primaryBrand[0],
  },
  closed: { backgroundColor: palette.neutral[150] },
});
