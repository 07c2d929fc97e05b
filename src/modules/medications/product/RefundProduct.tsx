import { SelectQuantityProductNew } from '@/flows/refund-product';
import type { ParsedProduct } from '@/records/product';
import { useRouteContext } from '@/services/app-state';
import { useNavigation } from '@/services/navigation';
import { handleBottomSheetInteraction } from '../events';

/** A refund has borrowed the screens, to have a product chosen. */
export const useIsRefund = () => useRouteContext().routeContext?.route === 'refund';

interface RefundProductProps {
  product: ParsedProduct | undefined;
  close: () => void;
}

/** Adds the tapped product to the refund, and leads back there. */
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
        // Later searches no longer belong to the refund, which still knows how its receipt was read.
        saveRouteContext({ isQrCodeRead: routeContext?.isQrCodeRead });
        navigate('refund', { screen: 'refund/products', initial: false });
      }}
    />
  );
};
