import { useEffect } from 'react';
import { View } from 'react-native';
import { FailedBlock } from '@/components/Notice';
import { RowSkeleton } from '@/components/Skeleton';
import { TransactionEmpty } from '@/components/TransactionEmpty';
import { logEvent } from '@/services/analytics';
import type { useFamilyStatement } from '@/services/statement';
import { theme } from '@/theme';
import { familyTotal, savingsOf } from './familyTotal';
import { MemberPurchases } from './MemberPurchases';
import { MonthYearBar } from './MonthYearBar';
import { TotalCard } from './TotalCard';

type Props = { family: ReturnType<typeof useFamilyStatement> };

/** What the family has bought in one cycle, and who paid it. */
export const PharmacyExtract = ({ family }: Props) => {
  const { status, members, statement, cycle, cycleTexts, reload } = family;
  const { month, isClosed } = cycleTexts;
  const total = familyTotal(members);
  const savings = savingsOf(statement);
  const isReady = status === 'ready';

  useEffect(() => {
    if (!isReady) return;
    logEvent('visualizacao_totalizador', {
      mes_referencia: month,
      total_gasto_mes: total.total,
      economia_mes: savings,
      status_ciclo: isClosed,
    });
  }, [isReady, month, total.total, savings, isClosed]);

  const hasPurchases = members.some(({ data }) => data.length > 0);
  const isFamily = members.length > 1;
  return (
    <View style={column}>
      {cycle && (
        <MonthYearBar {...cycleTexts} onOlder={family.selectOlder} onNewer={family.selectNewer} />
      )}
      {status === 'loading' && <RowSkeleton rows={4} hasIcon={false} />}
      {status === 'failed' && (
        <FailedBlock onRetry={() => reload()}>
          Não foi possível carregar as compras deste ciclo.
        </FailedBlock>
      )}
      {isReady && cycle && <TotalCard total={total} savings={savings} isCycleClosed={isClosed} />}
      {isReady && !hasPurchases && !isFamily && (
        <TransactionEmpty text="Você ainda não fez compra neste ciclo." />
      )}
      {isReady &&
        (hasPurchases || isFamily) &&
        members.map((member, position) => (
          <MemberPurchases
            // biome-ignore lint/suspicious/noArrayIndexKey: which ones are open belongs to their places
            key={position}
            member={member}
            month={month}
          />
        ))}
    </View>
  );
};

const column = { gap: theme.v2.space.md };
