import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { TextFieldCleanComponent } from '@/components/TextFieldCleanComponent';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { formatCurrency } from '@/services/brazil';
import { useExclusive } from '@/services/exclusive';
import { addRefundProduct, REFUND_FAILURE } from '@/services/refund';
import { useStatus } from '@/services/status';
import { digitsOf } from '@/services/text';
import { theme } from '@/theme';
import { QuantityInput } from './QuantityInput';

interface RefundProductContent {
  id?: string | null;
  title?: string | null;
  /** The name of the maker. */
  subtitle?: string | null;
  description?: string | null;
  industry?: string | null;
  isGeneric: boolean;
  /** Whether the product is on the preferred list. */
  benefits?: boolean | null;
}

interface SelectQuantityProductNewProps {
  show: boolean;
  content: RefundProductContent;
  /** Called when the user closes the sheet. */
  onClose: () => void;
  /** Called after the product was added, to return to the refund. */
  onBack: () => void;
}

/** Asks what was paid for a product and adds it to the refund request that is being filled in. */
export const SelectQuantityProductNew = ({ show, ...body }: SelectQuantityProductNewProps) => (
  <BottomSheet
    show={show}
    // The field for the price takes the focus.
    focus={nothing}
    onClose={body.onClose}
    showCloseHeader
    customBehavior
    disablePadding
  >
    {show && <Body {...body} />}
  </BottomSheet>
);

const nothing = () => undefined;

const Body = ({ content, onClose, onBack }: Omit<SelectQuantityProductNewProps, 'show'>) => {
  const { title, subtitle, ...product } = content;
  const { addError } = useStatus();
  const { width } = useWindowDimensions();
  const [price, setPrice] = useState(0);
  const [quantity, setQuantity] = useState(1);
  const total = `Valor total: ${formatCurrency(price * quantity)}`;

  const [add, isAdding] = useExclusive(async () => {
    const refunded = { ...product, name: title, quantity, unitValue: price };
    if (!(await addRefundProduct(refunded))) return addError({ message: REFUND_FAILURE });
    onClose();
    onBack();
  });

  return (
    <View style={styles.content}>
      <View>
        <TheText variant="h4" numberOfLines={2}>
          {title}
        </TheText>
        <TheText variant="body2" color="textSecondary">
          {subtitle}
        </TheText>
        <TheText variant="body2">{product.description}</TheText>
      </View>
      <View style={styles.inputs}>
        <View style={{ width: width * 0.52 }}>
          <TextFieldCleanComponent
            testID="SelectQuantityProductNew-priceInput"
            variant="outlined"
            label="Valor unitário pago"
            accessibilityLabel="Digite o valor unitário pago"
            keyboardType="number-pad"
            autoCorrect={false}
            autoFocus
            placeholderFontColor={theme.palette.text.primary}
            underlineColorFocus={theme.palette.primary.main}
            value={formatCurrency(price)}
            // Typed digits fill the amount from the right: 1, 2, 3 becomes 1,23.
            onChange={(text) => setPrice(Number(digitsOf(text).slice(0, MOST_DIGITS)) / 100)}
          />
        </View>
        <QuantityInput quantity={quantity} onChange={setQuantity} />
      </View>
      <TheText variant="body1" weight="medium" color="textSecondary">
        {total}
      </TheText>
      <TheButton
        testID="SelectQuantityProductNew-addButton"
        fullWidth
        size="large"
        color="primary"
        accessibilityLabel="Adicionar Produto"
        disabled={price === 0 || isAdding}
        onPress={add}
      >
        ADICIONAR
      </TheButton>
    </View>
  );
};

/** With more digits JavaScript numbers lose cents. */
const MOST_DIGITS = 12;

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 24, paddingBottom: 24 },
  inputs: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
