import type { ParsedProduct } from '@/records/product';

/** The properties of a product in a list, in both interfaces. */
export interface ProductItemProps {
  item: ParsedProduct;
  /** Called with the tapped product. */
  setProduct?: (product: ParsedProduct) => void;
  /** Opens the explanation of the preferred list. */
  setVisibleInformation?: (isVisible: boolean) => void;
}

/** The properties of a product's details, in both interfaces. */
export interface ProductDetailsProps {
  product: ParsedProduct;
  /** Whether the card's rules are being loaded. */
  loadingDetail?: boolean;
  /** Whether the details show a purchase with a prescription. */
  withReceipt: boolean;
  setWithReceipt: (withReceipt: boolean) => void;
  onBookmarkedPress: (productId: string) => void;
  /** Loads the card's rules again. Undefined if this isn't possible. */
  retry?: () => void;
  /** Called when the user closes the details by their own button. */
  close: () => void;
  /** Closes the details before another screen opens. */
  closeBottomSheet: () => void;
}

export interface ProductSheetProps extends Omit<ProductDetailsProps, 'product'> {
  /** The shown product. The sheet is closed if it is undefined. */
  opened: ParsedProduct | undefined;
  /** Called when the user closes the sheet in another way, for example with a tap outside. */
  dismiss: () => void;
}
