/*
 * Draws a block for each family member: the name in capitals, the purchases that pass the
 * sixty-day check, and a text if none passes. The component holds no state. What is chosen comes
 * in through `purchasesSelected`, and a press in a row goes back to the parent together with that
 * row's `detail`.
 */
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import type { MemberExtract, PurchaseDetail } from '@/records/purchase';
import { theme } from '@/theme';
import { PurchaseRow } from './PurchaseRow';
import { isLessThanSixtyDays } from './purchases';
import type { Selected } from './useSelection';

type PharmacyIncentiveListProps = {
  /** The purchases by person. The signed-in person comes first. */
  usersExtract: readonly MemberExtract[];
  /**
   * A row is ticked if its purchase code is in here, so two rows with the same code are ticked
   * together.
   */
  purchasesSelected: readonly Selected[];
  goToDetails: (detail: PurchaseDetail) => void;
  handleAddPurchase: (detail: PurchaseDetail) => void;
};

/** Lists the purchases of each family member from the last sixty days. */
export const PharmacyIncentiveList = ({
  usersExtract,
  purchasesSelected,
  goToDetails,
  handleAddPurchase,
}: PharmacyIncentiveListProps) =>
  usersExtract.map(({ name, cardNumber, data }, position) => {
    // A missing or unreadable date parses to NaN, which is not <= 60, so that purchase is left
    // out. A date in the future stays in.
    const rows = data.filter(({ purchaseDate }) => isLessThanSixtyDays(purchaseDate));
    return (
      <View key={cardNumber ?? position}>
        {/* The statement has no name for a card without purchases. */}
        {name !== '' && (
          <VornaText kind="strong" accessibilityRole="header" style={styles.name}>
            {name.toUpperCase()}
          </VornaText>
        )}
        {rows.length === 0 && (
          <VornaText tone="quiet" style={styles.empty}>
            Nenhuma compra encontrada
          </VornaText>
        )}
        {rows.map(
          ({ detail, drugstore, price, purchaseDate }, place) =>
            detail && (
              <PurchaseRow
                // biome-ignore lint/suspicious/noArrayIndexKey: two purchases may have the same code
                key={place}
                detail={detail}
                date={purchaseDate}
                drugstore={drugstore ?? ''}
                price={price ?? 0}
                isSelected={purchasesSelected.some(
                  ({ detail: { purchase } }) =>
                    purchase.purchaseCode === detail.purchase.purchaseCode,
                )}
                onSelect={() => handleAddPurchase(detail)}
                onOpen={() => goToDetails(detail)}
              />
            ),
        )}
      </View>
    );
  });

/**
 * Has to stand above `styles`, which reads it while the module loads. The component can stand
 * above both, because it reads `styles` only when it is drawn.
 */
const { space } = theme.v2;

const styles = StyleSheet.create({ name: { marginTop: space.md }, empty: { marginTop: space.xs } });
