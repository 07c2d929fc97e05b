/*
 * Lays the balances out in a swipeable row with page dots, behind a skeleton while they load.
 * `index` ties the two together: the list reports a new position through `onChange`, and the same
 * value returns to it as `shown` and selects the dot.
 */
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { PageDots } from '@/components/PageDots';
import { SkeletonContent } from '@/components/SkeletonContent';
import { SwipeList } from '@/flows/statement';
import { theme } from '@/theme';
import { BalanceCardItem } from './BalanceCardItem';
import { balanceCardSwipeSkeleton } from './balanceCardSwipeSkeleton';
import type { ShownBalance } from './balances';

/**
 * Apart from `balances` and `isLoading`, these props pass unchanged to each card through the rest
 * object `card`.
 */
interface BalanceCardSwipeProps {
  balances: readonly ShownBalance[];
  isLoading: boolean;
  showLimit: boolean;
  showRenewDate: boolean;
  showBalanceCard: boolean;
  showBalanceValue: boolean;
  trackTextExtract: () => void;
}

/** The balances side by side. */
export const BalanceCardSwipe = ({ balances, isLoading, ...card }: BalanceCardSwipeProps) => {
  const [index, setIndex] = useState(0);
  // Decides the card width, the step and the stops together, so these must agree. In a window 360
  // wide, `PAGE` is 256 and three cards stop at -32, 256 and 544. The stops are 288 apart, like
  // the step. The second card starts at 288, so its stop at 256 leaves 32 points before it for the
  // margin and the end of the first.
  const hasSeveral = balances.length > 1;
  return (
    <View style={styles.block}>
      <SkeletonContent isLoading={isLoading} layout={balanceCardSwipeSkeleton}>
        <SwipeList
          data={balances}
          step={hasSeveral ? width * 0.8 : width - 16}
          snapToOffsets={
            hasSeveral ? balances.map((_, place) => place * PAGE + (place - 1) * 32) : [PAGE]
          }
          shown={index}
          onChange={setIndex}
          renderItem={(balance) => (
            <BalanceCardItem
              {...card}
              limit={balance}
              limitListWidth={hasSeveral}
              modelCard={balance.model}
            />
          )}
        />
        <View style={styles.dots}>
          <PageDots count={balances.length} selected={index} color={theme.palette.primary.main} />
        </View>
      </SkeletonContent>
    </View>
  );
};

/**
 * Measured once at loading, as in `BalanceCardItem`, so both files compute with the same width.
 */
const { width } = Dimensions.get('window');

/** The distance between two stops. The end of the card before stays visible. */
const PAGE = width * 0.8 - 32;

const styles = StyleSheet.create({
  // The height of a card and its dots, so that nothing below moves when they appear.
  block: { minHeight: 266, paddingLeft: 16 },
  dots: { marginTop: 8, marginRight: 16 },
});
