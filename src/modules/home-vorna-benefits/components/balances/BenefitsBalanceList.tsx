import { StyleSheet } from 'react-native';
import { Surface } from '@/components/Surface';
import type { BalanceItem } from '@/records/wallet';
import { HOME_VORNA_BENEFITS_SCREEN, INCENTIVE_SCREEN, MODULE } from '@/routes';
import { useIncentiveTermsAccepted } from '@/services/benefits';
import { useNavigation } from '@/services/navigation';
import { BenefitBalanceItem } from './BenefitBalanceItem';
import { BenefitBalanceItemSkeleton } from './BenefitBalanceItemSkeleton';
import { FailedBalance } from './FailedBalance';

export type Balances = {
  /** Absent until they are known. */
  data?: readonly BalanceItem[];
  hasFailed: boolean;
  onRetry: () => void;
};

type Props = Balances & {
  showBalance: boolean;
  /** What to say when they could not be loaded. */
  failure: string;
  /** How many there usually are. */
  expected: number;
};

/** The balances of one benefit; what was known last stays while newer ones are on their way. */
export const BenefitsBalanceList = ({
  data,
  hasFailed,
  onRetry,
  showBalance,
  failure,
  expected,
}: Props) => {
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
      {!data && hasFailed && <FailedBalance text={failure} onRetry={onRetry} />}
      {!data && !hasFailed && <BenefitBalanceItemSkeleton rows={expected} />}
    </Surface>
  );
};

const styles = StyleSheet.create({ card: { paddingVertical: 0 } });
