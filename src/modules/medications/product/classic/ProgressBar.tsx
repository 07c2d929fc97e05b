/*
 * Turns a purchase into a card with a title, a bar and two labelled percentages. The figures come
 * from `priceSplit`, and nothing is drawn when it returns none. With a copayment benefit, a help
 * button leads to the explanation of the discounts.
 */
import CircleHelp from 'lucide-react-native/icons/circle-question-mark';
import { StyleSheet, View } from 'react-native';
import { Hr } from '@/components/Hr';
import { IconButton } from '@/components/IconButton';
import { RNCard } from '@/components/RNCard';
import { TheText } from '@/components/TheText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { type Purchase, priceSplit } from '../purchaseRules';
import { SplitBar } from '../SplitBar';

interface ProgressBarProps {
  purchase: Purchase;
  /** Closes the sheet before the screen that explains the discounts opens. */
  closeBottomSheet: () => void;
}

/** Shows which part of the price the company or a discount covers, and which part the user pays. */
export const ProgressBar = ({ purchase, closeBottomSheet }: ProgressBarProps) => {
  // Called before the early return below, because hooks must run in the same order on every
  // render.
  const { navigate } = useNavigation();
  const split = priceSplit(purchase);
  if (!split) return null;
  // The bar caps its width but the texts do not: with `covered` at 100, the coloured part stops at
  // 97% of the width, the end of the track, while the text still says 100%.
  const { title, covered, coveredBy, own } = split;
  const { hasCopaymentBenefit, withReceipt } = purchase;
  // The sheet is closed first, so that it does not stay open over the screen navigated to.
  const explainDiscount = () => {
    closeBottomSheet();
    navigate('medications/about-tavelmira-discount');
  };
  // With a copayment benefit the spoken title also names the simulated case, ending in "sem
  // receita médica" when `withReceipt` is false, because the split depends on that choice.
  return (
    <>
      <Hr />
      <RNCard raised={0} style={styles.card}>
        <View style={styles.title}>
          <TheText
            variant="h5"
            fullWidth={false}
            accessibilityLabel={
              hasCopaymentBenefit ? `${title} ${withReceipt ? 'com' : 'sem'} receita médica` : title
            }
          >
            {title}
          </TheText>
          {hasCopaymentBenefit && (
            <IconButton accessibilityLabel="Entenda o cálculo" onPress={explainDiscount}>
              <CircleHelp size={24} color={theme.palette.primary.main} />
            </IconButton>
          )}
        </View>
        <SplitBar covered={covered} color={theme.palette.primary.main} />
        <View style={styles.shares}>
          <Share percent={covered} label={coveredBy} />
          <Share percent={own} label="Pago por você" isOwn />
        </View>
      </RNCard>
    </>
  );
};

/**
 * Grouped as one accessible element, so a screen reader says the number together with whom it
 * belongs to, as in "50%" and "Pago por você".
 */
const Share = ({ percent, label, isOwn }: { percent: number; label: string; isOwn?: boolean }) => (
  <View accessible style={[styles.share, isOwn && styles.own]}>
    <TheText variant="h4" fullWidth={false}>{`${percent}%`}</TheText>
    <TheText variant="body2" align={isOwn ? 'right' : 'left'}>
      {label}
    </TheText>
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: theme.palette.common.white },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 8,
  },
  shares: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginTop: 8 },
  share: { flexShrink: 1 },
  own: { alignItems: 'flex-end' },
});
