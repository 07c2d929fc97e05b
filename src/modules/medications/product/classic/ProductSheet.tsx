import { BottomSheet } from '@/components/BottomSheet';
import type { ProductSheetProps } from '../props';
import { RefundProduct, useIsRefund } from '../RefundProduct';
import { ProductDetails } from './ProductDetails';

/** A product's details; for a refund, what was paid for it is asked for instead. */
export const ProductSheet = ({ opened, dismiss, ...details }: ProductSheetProps) => {
  const isRefund = useIsRefund();
  if (isRefund) return <RefundProduct product={opened} close={details.close} />;
  return (
    <BottomSheet show={Boolean(opened)} onClose={dismiss} disablePadding>
      {opened && <ProductDetails {...details} product={opened} />}
    </BottomSheet>
  );
};
