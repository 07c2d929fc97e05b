/*
 * Lists the products of the current refund and lets the user add or remove them before continuing.
 * The list is read from the current refund and not kept here: adding leads to the medicine search
 * in another part of the app, and a removal goes through useRemoval, which also gets the function
 * that reads the refund from the database. Continuing needs at least one product.
 */
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { useBackKey } from '@/components/Header';
import type { RefundProduct } from '@/records/refund';
import { useRouteContext } from '@/services/app-state';
import { useNavigation } from '@/services/navigation';
import { removeRefundProduct } from '@/services/refund';
import { theme } from '@/theme';
import { ContinueButton } from '../components/ContinueButton';
import { InvoiceProduct, itemOf } from '../components/InvoiceProduct';
import { StepPage } from '../components/StepPage';
import { useCurrentRefund } from '../useCurrentRefund';
import { useRemoval } from '../useRemoval';
import { AddProduct } from './AddProduct';

/** The products of the purchase. New ones are added through the search for medicines. */
export const Products = () => {
  const { navigate } = useNavigation();
  const { routeContext, saveRouteContext } = useRouteContext();
  const { currentRefund, getCurrentRefundFromDatabase } = useCurrentRefund();
  const { invoiceData } = currentRefund;
  const products = invoiceData?.products ?? [];
  // The sheet has to be rendered below, next to the page, as askToRemove gives no other sign of
  // its question here.
  const { askToRemove, sheet } = useRemoval(removeProduct, getCurrentRefundFromDatabase);
  // Hands the purchase along, since the confirmation screen shows and saves the purchase that it
  // is given.
  const back = () => navigate('refund/confirm-purchase-information', invoiceData);
  useBackKey(back);

  // The context is saved before leaving for the search. It repeats isQrCodeRead because
  // ConfirmPurchaseInformation picks its way back by that flag.
  const add = () => {
    saveRouteContext({ route: 'refund', isQrCodeRead: routeContext?.isQrCodeRead });
    navigate('medications', { screen: 'medications/search', initial: false });
  };

  // Each card passes its index along with the product. In a list A, B, A, the last card asks to
  // remove place 2, which the product alone could not tell from place 0.
  return (
    <>
      <StepPage
        title="Precisamos ver quais os produtos você quer pedir reembolso. É só adicionar, buscar pelo nome e informar o preço."
        back={back}
        footer={
          <ContinueButton
            disabled={products.length === 0}
            onPress={() => navigate('refund/confirm-invoice-information')}
          />
        }
      >
        <AddProduct icon={<Plus size={24} color={theme.palette.primary.main} />} onPress={add} />
        <View style={styles.products}>
          {products.map((product, place) => (
            <InvoiceProduct
              // biome-ignore lint/suspicious/noArrayIndexKey: the same product may be there twice
              key={place}
              item={itemOf(product)}
              isCard
              canRemove
              onRemove={() => askToRemove({ product, place })}
            />
          ))}
        </View>
      </StepPage>
      {sheet}
    </>
  );
};

/** Removes a product by its position, because the list may have the same product twice. */
const removeProduct = ({ product, place }: { product: RefundProduct; place: number }) =>
  removeRefundProduct(product, place);

const styles = StyleSheet.create({ products: { gap: 12, paddingTop: 16 } });
