import { BottomSheet } from '@/components/BottomSheet';
import type { ParsedProduct } from '@/records/product';
import { theme } from '@/theme';
import type { ProductDetailsProps } from '../details';
import { RefundProduct, useIsRefund } from '../RefundProduct';
import { ProductDetailsVorna } from './ProductDetailsVorna';

interface ProductSheetProps extends Omit<ProductDetailsProps, 'product'> {
  /** The sheet is open while there is one. */
  opened: ParsedProduct | undefined;
  /** The sheet was closed from outside of its content. */
  dismiss: () => void;
}

/** A product's details; for a refund, what was paid for it is asked for instead. */
export const ProductSheetVorna = ({ opened, dismiss, ...details }: ProductSheetProps) => {
  const isRefund = useIsRefund();
  if (isRefund) return <RefundProduct product={opened} close={details.close} />;
  return (
    <BottomSheet
      show={Boolean(opened)}
      onClose={dismiss}
      disablePadding
      customBorderTopRadius={theme.v2.border.radius.xxl}
    >
      {opened && <ProductDetailsVorna {...details} product={opened} />}
    </BottomSheet>
  );
};
