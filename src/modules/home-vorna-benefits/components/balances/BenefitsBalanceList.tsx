import { StyleSheet } from 'react-native';
import { CardSkeleton } from '@/components/Skeleton';
import { Surface } from '@/components/Surface';
import type { BalanceItem } from '@/records/wallet';
import { useIncentiveTermsAccepted } from '@/services/benefits';
import { useNavigation } from '@/services/navigation';
import { BenefitBalanceItem } from './BenefitBalanceItem';
import { FailedBalance } from './FailedBalance';

export type Balances = {
  /** Undefined until the balances are known. */
  data?: readonly BalanceItem[];
  hasFailed: boolean;
  onRetry: () => void;
};

type Props = Balances & {
  showBalance: boolean;
  /** The message if the balances could not be loaded. */
  failure: string;
};

/** The balances of a benefit. During a new load the old ones stay visible. */
export const BenefitsBalanceList = ({ data, hasFailed, onRetry, showBalance, failure }: Props) => {
  const { navigate } = useNavigation();
  const isIncentiveTermsAccepted = useIncentiveTermsAccepted();

  const open = ({ model, balanceId: benefitType }: BalanceItem) => {
    if (model !== 'INCENTIVE' || isIncentiveTermsAccepted) {
      const params = { benefitType, isIncentiveTermsAccepted };
      return navigate('vorna-benefits-v2/main', params);
    }
    navigate('incentive', {
      screen: 'incentive/info',
      params: { benefitType },
    });
  };

  if (data?.length === 0) return null;
  if (!data && !hasFailed) return <CardSkeleton height={74} />;
  return (
    <Surface outlined style={styles.card}>
      {data?.map((balance, position) => (
        <BenefitBalanceItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the balances of the pharmacy benefit have no ids
          key={position}
          balance={balance}
          showBalance={showBalance}
          isLast={position === data.length - 1}
          onPress={() => open(balance)}
        />
      ))}
      {!data && <FailedBalance text={failure} onRetry={onRetry} />}
    </Surface>
  );
};

const styles = StyleSheet.create({ card: { paddingVertical: 0 } });
