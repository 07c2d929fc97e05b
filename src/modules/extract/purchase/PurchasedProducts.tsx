/*
 * Lists the products, then the total of the purchase, then a button that shows or hides the
 * details. A single flag in this component drives each product row, the payment rows under the
 * total, and the button's label and icon. So the shares of each product and those of the whole
 * purchase appear at the same time.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Money } from '@/components/Money';
import { SectionTitle } from '@/components/SectionTitle';
import { Surface } from '@/components/Surface';
import { VornaText } from '@/components/VornaText';
import type { PurchaseDetail } from '@/records/purchase';
import { logEvent } from '@/services/analytics';
import { theme } from '@/theme';
import { PaymentRows } from './PaymentRows';
import { ProductRow } from './ProductRow';

const { border, palette, space } = theme.v2;

/** The products of a purchase. With details it also shows who paid which part of each. */
export const PurchasedProducts = ({
  items,
  payment,
}: Pick<PurchaseDetail, 'items' | 'payment'>) => {
  // Starts closed, and is lost when the component unmounts.
  const [hasDetails, setHasDetails] = useState(false);
  const Chevron = hasDetails ? ChevronUp : ChevronDown;

  // Logs on hiding as well as on showing. The event holds the names of all products, but of the
  // payment only the part taken from the payroll.
  const toggle = () => {
    logEvent('clique_detalhes_produto', {
      nome_produto: items.map(({ name }) => name),
      valor_pago: payment.paidInSheet,
    });
    setHasDetails(!hasDetails);
  };

  // A divider follows every product, the last one too, where it sets the total apart. With no
  // products, the total stands alone without a divider.
  return (
    <View style={styles.section}>
      <SectionTitle>Produtos</SectionTitle>
      <Surface outlined style={styles.card}>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and may name a product twice.
          <Fragment key={index}>
            <ProductRow item={item} hasDetails={hasDetails} />
            <View style={styles.divider} />
          </Fragment>
        ))}
        <View accessible style={styles.total}>
          <VornaText kind="strong">Total</VornaText>
          <Money amount={payment.total} />
        </View>
        {hasDetails && <PaymentRows payment={payment} />}
        <Button
          variant="terciary"
          label={hasDetails ? 'Ocultar detalhes' : 'Exibir detalhes'}
          icon={<Chevron size={16} color={palette.primaryVorna.key} />}
          onPress={toggle}
        />
      </Surface>
    </View>
  );
};

/**
 * The smaller bottom padding replaces the card's own, below the button that ends it.
 */
const styles = StyleSheet.create({
  section: { gap: space.sm },
  card: { gap: space.sm, paddingBottom: space.xs },
  divider: { height: border.width.hairline, backgroundColor: palette.neutral[200] },
  total: { flexDirection: 'row', justifyContent: 'space-between', gap: space.md },
});
