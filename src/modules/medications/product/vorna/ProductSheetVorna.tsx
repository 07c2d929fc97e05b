import { BottomSheet } from '@/components/BottomSheet';
import { theme } from '@/theme';
import type { ProductSheetProps } from '../props';
import { RefundProduct, useIsRefund } from '../RefundProduct';
import { ProductDetailsVorna } from './ProductDetailsVorna';

/** Shows a product's details. For a refund, it asks for the quantity and the paid price instead. */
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
