/*
 * Draws one balance card in one of two forms, chosen by `showBalanceCard`. The full form takes its
 * title, renewal line and spoken text from the helpers in `balances`, and leaves opening the
 * statement to `LinkToExtract`. The other form is a placeholder that navigates to the statement
 * itself. Hiding the amount replaces just the figure, so the title and the renewal line stay.
 */
import Gift from 'lucide-react-native/icons/gift';
import { Dimensions, StyleSheet, View } from 'react-native';
import { benefitLook } from '@/components/BenefitIcon';
import { FourDotsIcon } from '@/components/icons';
import { RNCard } from '@/components/RNCard';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { BalanceCardPlaceholder } from './BalanceCardPlaceholder';
import { renewalLine, type ShownBalance, spokenBalance, titleOf } from './balances';
import { LinkToExtract } from './LinkToExtract';

interface BalanceCardItemProps {
  /**
   * Its `balance` may be null or undefined, in which case the visible amount is an empty text.
   * Zero is a real balance and is formatted like other amounts.
   */
  limit: ShownBalance;
  /** Whether there are other cards beside it. */
  limitListWidth?: boolean;
  /**
   * Goes with `showRenewDate` to `renewalLine`, which leaves out the part that is switched off.
   * With both off the line is empty.
   */
  showLimit?: boolean;
  showRenewDate?: boolean;
  /** Shows the balance. Otherwise the card only opens the statement. */
  showBalanceCard?: boolean;
  /** Whether the amount is visible or hidden. */
  showBalanceValue?: boolean;
  trackTextExtract?: () => void;
  /**
   * Selects the icon and takes part in the renewal line and the spoken text. It is passed apart
   * from `limit`, so a caller has to keep it equal to `limit.model`.
   */
  modelCard?: ShownBalance['model'];
}

/** A card with a balance, its renewal and a button that opens the statement. */
export const BalanceCardItem = ({
  limit,
  limitListWidth = false,
  showLimit = false,
  showRenewDate = false,
  showBalanceCard = true,
  showBalanceValue = false,
  trackTextExtract,
  modelCard,
}: BalanceCardItemProps) => {
  // Used by the placeholder form. The button of the full form navigates on its own, with the id of
  // the balance.
  const { navigate } = useNavigation();
  // Capitalised because JSX would take a lower-case name for a built-in element.
  const Icon = iconOf(modelCard);
  // `accessible` merges the title, amount and renewal into one element, so a screen reader speaks
  // the label in place of the separate texts. The link stays outside that group, or it could not
  // be focused by itself.
  return (
    <View
      testID="componentBalanceCardItem"
      style={limitListWidth ? styles.oneOfSeveral : styles.only}
    >
      <RNCard raised={0}>
        {showBalanceCard ? (
          <View style={styles.content}>
            <View
              accessible
              accessibilityLabel={spokenBalance(limit, modelCard)}
              style={styles.balance}
            >
              <View style={styles.line}>
                <Icon size={40} color={theme.palette.primary.main} />
                <TheText variant="h4" fullWidth={false}>
                  {titleOf(limit)}
                </TheText>
              </View>
              <View style={styles.line}>
                {showBalanceValue ? (
                  <TheText
                    variant="h3"
                    weight="bold"
                    color="textSecondary"
                    numberOfLines={1}
                    adjustsFontSizeToFit
                    style={styles.amount}
                  >
                    {limit.balance == null ? '' : formatCurrency(limit.balance)}
                  </TheText>
                ) : (
                  <>
                    <TheText variant="h3" fullWidth={false} style={styles.amount}>
                      R$
                    </TheText>
                    <FourDotsIcon width={70} height={35} color={theme.palette.text.secondary} />
                  </>
                )}
              </View>
              <TheText color="textPrimary" style={styles.renewal}>
                {renewalLine(limit, modelCard, { showRenewDate, showLimit })}
              </TheText>
            </View>
            <View style={styles.link}>
              <LinkToExtract trackTextExtract={trackTextExtract} balanceId={limit.balanceId} />
            </View>
          </View>
        ) : (
          <View style={[styles.content, styles.placeholder]}>
            <BalanceCardPlaceholder
              title="Extrato"
              description="Confira suas compras"
              size={5}
              onPress={() => navigate('extract/main')}
            />
          </View>
        )}
      </RNCard>
    </View>
  );
};

/**
 * A missing model, a model outside the list or a look without an icon makes the chain falsy and
 * ends in `Gift`. 'MEAL' is listed, so it gets the icon of its `benefitLook`.
 */
const iconOf = (model: ShownBalance['model']) =>
  (model && WITH_ICON.includes(model) && benefitLook(model).Icon) || Gift;

/**
 * A new model needs an entry here as well as a look of its own, otherwise its card shows the gift.
 */
const WITH_ICON = ['PHARMACY', 'MEAL', 'FOOD', 'FUEL', 'HOME_OFFICE', 'AWARD'];

/**
 * Read once when the module loads, so the card widths do not follow a later change of the window.
 */
const { width } = Dimensions.get('window');

/**
 * In a window 360 wide, one of several cards is 360 * 0.8 - 16 = 272 wide, and its margin brings
 * it to 288, the step of the swipe list. A card alone is 344 wide, with 16 of that as padding on
 * the right. Change these widths together with the step in `BalanceCardSwipe`.
 */
const styles = StyleSheet.create({
  oneOfSeveral: { width: width * 0.8 - 16, marginRight: 16 },
  only: { width: width - 16, paddingRight: 16 },
  content: { minHeight: 250 },
  placeholder: { justifyContent: 'center' },
  balance: { minHeight: 190, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 },
  amount: { width: 'auto', marginTop: 4 },
  renewal: { marginLeft: 8 },
  link: { alignSelf: 'flex-end', marginRight: 14, marginBottom: 16 },
});
