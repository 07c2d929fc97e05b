/*
 * Turns the wallet's accounts into cards and shows them in a swipeable row on a coloured band,
 * with a skeleton while they load. The id of the card in sight goes up through `onChangeModel`,
 * and `balanceId` comes down to choose the first card.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { useInsets } from '@/components/Screen';
import { SkeletonContent } from '@/components/SkeletonContent';
import { StatementHeaderSkeleton } from '@/flows/statement';
import type { BalanceAccount } from '@/records/wallet';
import { useNavigation } from '@/services/navigation';
import { adapterVornaBenfits } from '@/services/wallet';
import { theme } from '@/theme';
import { ExtractHeaderSwipe } from './ExtractHeaderSwipe';

interface ExtractHeaderProps {
  balances?: readonly BalanceAccount[];
  /** The height of the coloured area. */
  height?: number;
  /** Whether the balances are loading. */
  updateHeader?: boolean;
  /**
   * Also called for the first card, without any swipe. The caller can rely on it to learn which
   * balance is shown.
   */
  onChangeModel?: (balanceId: string) => void;
  /** The balance whose card is the first. */
  balanceId?: string;
}

/** The balances of the wallet side by side, below the back arrow. */
export const ExtractHeader = ({
  balances,
  height,
  updateHeader = false,
  onChangeModel,
  balanceId,
}: ExtractHeaderProps) => {
  const { goBack } = useNavigation();
  const { top } = useInsets();
  // Gives the same array until the balances change. Undefined balances stay undefined, and
  // ExtractHeaderSwipe then shows no cards.
  const headers = useMemo(
    () => balances?.map((account) => adapterVornaBenfits(account)),
    [balances],
  );
  // The band reaches under the status bar, so its content starts 8 below the inset: an inset of 47
  // gives a padding of 55.
  return (
    <View style={[styles.band, { height, paddingTop: top + 8 }]}>
      <View style={styles.back}>
        <BackButton
          align="flex-start"
          leftMargin={false}
          htmlColor={theme.palette.common.white}
          onPress={goBack}
        />
      </View>
      <SkeletonContent isLoading={updateHeader} layout={StatementHeaderSkeleton}>
        <ExtractHeaderSwipe headers={headers} onChangeModel={onChangeModel} balanceId={balanceId} />
      </SkeletonContent>
    </View>
  );
};

const styles = StyleSheet.create({
  band: { paddingBottom: 8, backgroundColor: theme.palette.primary.main },
  back: { paddingHorizontal: 16 },
});
