/*
 * Decides which parts of the balance area appear: the company's banner, an error card and the
 * swipeable balances. The credit and the company's group go through `balancesOf`, and the
 * resulting list goes to `BalanceCardSwipe` with the company's display rules. The three parts are
 * independent, so an error can stand above balances that are still known.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { BalanceCardError } from '@/components/BalanceCardError';
import type { StatementCredit } from '@/records/statement';
import { onExtractTextInCardPress } from '@/services/analytics';
import {
  type CompanyFirebaseParameters,
  ShowBalance,
  ShowLimit,
  ShowRenewDate,
  ShowSubsidized,
  useBeneficiaryService,
} from '@/services/beneficiary';
import { theme } from '@/theme';
import { BalanceCardSwipe } from './BalanceCardSwipe';
import { Banner } from './Banner';
import { balancesOf } from './balances';

interface BalanceElementProps {
  companyFirebaseParameters: CompanyFirebaseParameters | null;
  isBannerLoading: boolean;
  /** The credit of the active card. During a new request and after a failure it keeps the old value. */
  credit: StatementCredit | null | undefined;
  isLoading: boolean;
  /**
   * Does not hide the balances: as `credit` keeps its old value after a failure, the error card
   * and the last known amounts can show together.
   */
  hasFailed: boolean;
  showBalanceValue: boolean;
}

/** The company's banner and the balances of the active card. */
export const BalanceElement = ({
  companyFirebaseParameters,
  isBannerLoading,
  credit,
  isLoading,
  hasFailed,
  showBalanceValue,
}: BalanceElementProps) => {
  // Hooks have to run in the same order at each render, so this stays above the early return.
  const [{ company }] = useBeneficiaryService();
  const isBalanceShown = ShowBalance();
  // Needed together with `isBalanceShown` for cards with amounts. If either is false, the cards
  // become placeholders that open the statement.
  const isSubsidized = ShowSubsidized();
  const rules = { showLimit: ShowLimit(), showRenewDate: ShowRenewDate() };
  // Takes the first address of the list. Null parameters, a missing list or an empty one give
  // undefined, and then no banner is drawn.
  const banner = companyFirebaseParameters?.urlBanner?.[0];
  // The group id matters because some special credits are shown for certain groups alone.
  const balances = balancesOf(credit, company.group?.id);
  // Loading counts as having balances, so that the skeleton has a place before the first credit
  // arrives.
  const hasBalances = isLoading || balances.length > 0;
  // Returning null, and not an empty block, saves the page from spending its gap on nothing.
  if (!banner && !hasFailed && !hasBalances) return null;
  return (
    <View style={styles.block}>
      {banner && (
        <View style={styles.margin}>
          <Banner isLoading={isBannerLoading} uri={banner} />
        </View>
      )}
      {hasFailed && (
        <View style={styles.margin}>
          <BalanceCardError
            icon={<Info size={20} color={theme.palette.warning.main} />}
            size={6}
            title="Algo deu errado"
            // The colour of warnings is not readable on white.
            titleColor="textSecondary"
            description="Aguarde um pouco e tente novamente"
            bgcolor="white"
          />
        </View>
      )}
      {hasBalances && (
        <BalanceCardSwipe
          {...rules}
          balances={balances}
          isLoading={isLoading}
          showBalanceCard={isBalanceShown && isSubsidized}
          showBalanceValue={showBalanceValue}
          trackTextExtract={onExtractTextInCardPress}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { width: '100%', gap: 16 },
  margin: { paddingHorizontal: 16 },
});
