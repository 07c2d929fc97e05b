import { SelectQuantityProductNew } from '@/flows/refund-product';
import type { ParsedProduct } from '@/records/product';
import { useRouteContext } from '@/services/app-state';
import { useNavigation } from '@/services/navigation';
import { handleBottomSheetInteraction } from '../events';

/** Whether a refund has opened these screens, so that the user chooses a product for it. */
export const useIsRefund = () => useRouteContext().routeContext?.route === 'refund';

interface RefundProductProps {
  product: ParsedProduct | undefined;
  close: () => void;
}

/** Asks for the quantity and price of the tapped product, adds it to the refund and goes back there. */
export const RefundProduct = ({ product, close }: RefundProductProps) => {
  const { navigate } = useNavigation();
  const { routeContext, saveRouteContext } = useRouteContext();
  if (!product) return null;
  const { id, title, industry, subTitle, isGeneric, benefits } = product;
  return (
    <SelectQuantityProductNew
      show
      content={{
        id,
        title,
        subtitle: industry,
        description: subTitle,
        industry,
        isGeneric,
        benefits: benefits?.active,
      }}
      onClose={() => {
        handleBottomSheetInteraction({
          screen: 'Search',
          trigger: 'click',
          action: 'close_bottomsheet',
          message: 'Fechando BottomSheet de quantidade de items para reembolso',
          gesture: 'Clicando ou arrastando para baixo.',
        });
        close();
      }}
      onBack={() => {
        // Ends the choice for the refund. `isQrCodeRead` is kept, because the refund still needs it.
        saveRouteContext({ isQrCodeRead: routeContext?.isQrCodeRead });
        navigate('refund', { screen: 'refund/products', initial: false });
      }}
    />
  );
};
