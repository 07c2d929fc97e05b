import { BottomSheet } from '@/components/BottomSheet';
import type { ProductSheetProps } from '../props';
import { RefundProduct, useIsRefund } from '../RefundProduct';
import { ProductDetails } from './ProductDetails';

/** Shows a product's details. For a refund, it asks for the quantity and the paid price instead. */
export const ProductSheet = ({ opened, dismiss, ...details }: ProductSheetProps) => {
  const isRefund = useIsRefund();
  if (isRefund) return <RefundProduct product={opened} close={details.close} />;
  return (
    <BottomSheet show={Boolean(opened)} onClose={dismiss} disablePadding>
      {opened && <ProductDetails {...details} product={opened} />}
    </BottomSheet>
  );
};
