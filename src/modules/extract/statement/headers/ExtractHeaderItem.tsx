/*
 * Draws one page of the swipe for one limit. Which blocks appear depends on two things: the
 * amounts that the limit carries and the flags of the company. Inside, `balance` is what was spent
 * and `amount` is the limit itself.
 */
import Smile from 'lucide-react-native/icons/smile';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccessibilityFocus } from '@/components/Header';
import { TheText } from '@/components/TheText';
import { Divider } from '@/flows/statement';
import type { LimitHeader } from '@/services/statement';
import { theme } from '@/theme';
import { AmountLine } from './AmountLine';
import { SpentOfLimit } from './SpentOfLimit';
import type { HeaderFlags } from './useHeaderFlags';

interface ExtractHeaderItemProps {
  item: LimitHeader;
  features: HeaderFlags;
  /** Whether this limit is the visible one. The focus of the screen reader moves to its title. */
  isShown: boolean;
}

/** A limit: the spent amount, the saved amount, and what is left until the renewal. */
export const ExtractHeaderItem = ({ item, features, isShown }: ExtractHeaderItemProps) => {
  const { title, amount, balance, subsidized, payroll, validity } = item;
  const [titleRef, focusTitle] = useAccessibilityFocus();
  // Runs when the page becomes the visible one, and not for pages beside it, so that swiping moves
  // the screen reader along.
  useEffect(() => {
    if (isShown) focusTitle();
  }, [isShown, focusTitle]);

  // Compares with undefined, so an amount of 0 still counts as known.
  const isKnown = amount !== undefined && balance !== undefined;
  // Both parts are needed. A limit with just one of them shows neither the saving nor the
  // dividers.
  const hasSplit = subsidized !== undefined && payroll !== undefined;
  // One flag that is off hides the renewal and the remaining amount. `showBalance` and
  // `showRenewDate` have no other effect on this page. The remaining amount is the limit less what
  // was spent: 500 - 120 = 380.
  const showsRest = Object.values(features).every(Boolean);
  return (
    <View style={styles.page}>
      <TheText focusRef={titleRef} accessibilityRole="header" color="white" weight="bold">
        {title}
      </TheText>
      {isKnown && features.showLimit && features.showSubsidized && (
        <SpentOfLimit spent={balance} limit={amount} />
      )}
      {hasSplit && (
        <>
          <Divider />
          {features.showSubsidized && (
            <AmountLine label="Pago por você:" amount={payroll} align="center" />
          )}
          <View style={styles.saving}>
            <Smile size={24} color={theme.palette.common.white} />
            <AmountLine
              label="Você economizou"
              amount={subsidized}
              variant="body1"
              weight="bold"
              fullWidth={false}
            />
          </View>
          <Divider />
        </>
      )}
      {showsRest && (
        <View style={hasSplit ? styles.rest : styles.lines}>
          {validity ? (
            <TheText variant="caption" color="white">{`Renovação: ${validity}`}</TheText>
          ) : null}
          {isKnown && (
            <AmountLine
              label="Você ainda pode gastar:"
              amount={amount - balance}
              align={hasSplit ? undefined : 'right'}
            />
          )}
        </View>
      )}
    </View>
  );
};

/**
 * `rest` puts renewal and remaining amount side by side under the split; `lines` stacks them when
 * there is no split.
 */
const styles = StyleSheet.create({
  page: { gap: 8, padding: 16 },
  saving: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  rest: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  lines: { gap: 4 },
});
