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
  /** Of the band. */
  height?: number;
  /** The balances are on their way. */
  updateHeader?: boolean;
  onChangeModel?: (balanceId: string) => void;
  /** The balance whose card goes first. */
  balanceId?: string;
}

/** The wallet's balances side by side, below the way back. */
export const ExtractHeader = ({
  balances,
  height,
  updateHeader = false,
  onChangeModel,
  balanceId,
}: ExtractHeaderProps) => {
  const { goBack } = useNavigation();
  const { top } = useInsets();
  const headers = useMemo(
    () => balances?.map((account) => adapterVornaBenfits(account)),
    [balances],
  );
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
