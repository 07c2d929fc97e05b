import { StyleSheet, View } from 'react-native';
import { FailedBlock } from '@/components/Notice';
import { RowSkeleton } from '@/components/Skeleton';
import { Surface } from '@/components/Surface';
import type { BalanceItem } from '@/records/wallet';
import { HOME_VORNA_BENEFITS_SCREEN, INCENTIVE_SCREEN, MODULE } from '@/routes';
import { useIncentiveTermsAccepted } from '@/services/benefits';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { NotUpdated } from '../NotUpdated';
import { BenefitBalanceItem } from './BenefitBalanceItem';

const { space } = theme.v2;

export type Balances = {
  /** Absent until they are known. */
  data?: readonly BalanceItem[];
  hasFailed: boolean;
  onRetry: () => void;
};

/** The balances of one benefit; what was known last stays while newer ones are on their way. */
export const BenefitsBalanceList = ({
  data,
  hasFailed,
  onRetry,
  showBalance,
}: Balances & { showBalance: boolean }) => {
  const { navigate } = useNavigation();
  const isIncentiveTermsAccepted = useIncentiveTermsAccepted();

  const open = ({ model, balanceId: benefitType }: BalanceItem) => {
    if (model !== 'INCENTIVE' || isIncentiveTermsAccepted) {
      const params = { benefitType, isIncentiveTermsAccepted };
      return navigate(HOME_VORNA_BENEFITS_SCREEN.VORNA_BENEFITS_V2_MAIN, params);
    }
    navigate(MODULE.INCENTIVE, {
      screen: INCENTIVE_SCREEN.INCENTIVE_INFO,
      params: { benefitType },
    });
  };

  if (data?.length === 0) return null;
  return (
    <Surface style={styles.card}>
      {data?.map((balance, position) => (
        <BenefitBalanceItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the pharmacy's balances have no names of their own
          key={position}
          balance={balance}
          showBalance={showBalance}
          isLast={position === data.length - 1}
          onPress={() => open(balance)}
        />
      ))}
      {!data && hasFailed && (
        <FailedBlock onRetry={onRetry}>Não foi possível carregar seu saldo.</FailedBlock>
      )}
      {!data && !hasFailed && <RowSkeleton rows={1} />}
      {data && hasFailed && (
        <View style={styles.note}>
          <NotUpdated onRetry={onRetry} />
        </View>
      )}
    </Surface>
  );
};

const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  note: { paddingBottom: space.sm },
});
