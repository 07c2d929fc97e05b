/*
 * Lists the entries it is given, or says why there are none. The pair of data and hasFailed
 * selects the view: neither gives a skeleton, data gives the rows, and a failure gives a message
 * with another try. A failure with data keeps the old rows and adds a note below them, so known
 * entries don't vanish when an update fails.
 */
import { StyleSheet, View } from 'react-native';
import { FailedBlock, NotUpdated } from '@/components/Notice';
import { SectionTitle } from '@/components/SectionTitle';
import { CardSkeleton } from '@/components/Skeleton';
import { Surface } from '@/components/Surface';
import { TransactionEmpty } from '@/components/TransactionEmpty';
import type { AccountStatement, BalanceItem } from '@/records/wallet';
import { useNavigation } from '@/services/navigation';
import { sections } from '../sections';
import { BenefitTransactionItem } from './BenefitTransactionItem';

type Props = {
  /** Undefined until the entries are known. */
  data?: readonly AccountStatement[];
  /**
   * May arrive later than the entries or not at all. The rows are drawn anyway, and only the
   * icon's fallback is lost.
   */
  balances?: readonly BalanceItem[];
  /**
   * Can be true together with data, when an update has failed after an earlier success.
   */
  hasFailed: boolean;
  onRetry: () => void;
};

/** The newest entries of all balances of the wallet. */
export const LastTransactionsElement = ({ data, balances, hasFailed, onRetry }: Props) => {
  // A press opens the balance of the entry: despite its name, the benefitType parameter carries
  // the account's id, such as 'balance-1-2', not the number of the benefit.
  const { navigate } = useNavigation();
  return (
    <View style={sections.section} aria-label="Lista de últimas transações">
      <SectionTitle>Últimas transações</SectionTitle>
      {!data && !hasFailed ? (
        <View style={styles.loading}>
          <CardSkeleton height={80} />
        </View>
      ) : (
        <Surface outlined style={sections.rows}>
          {data?.map((item, position) => (
            <BenefitTransactionItem
              // biome-ignore lint/suspicious/noArrayIndexKey: entries have no ids, and the whole list changes at once
              key={position}
              item={item}
              balance={balances?.find(({ balanceId }) => balanceId === item.balanceAccountId)}
              isLastItem={position === data.length - 1}
              onPress={() =>
                navigate('vorna-benefits-v2/main', {
                  benefitType: item.balanceAccountId,
                })
              }
            />
          ))}
          {data?.length === 0 && <TransactionEmpty />}
          {!data && hasFailed && (
            <FailedBlock onRetry={onRetry}>Não foi possível carregar suas transações.</FailedBlock>
          )}
          {data && hasFailed && <NotUpdated onRetry={onRetry} />}
        </Surface>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ loading: { marginVertical: 8 } });
