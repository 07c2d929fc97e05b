import type { ParsedProduct } from '@/records/product';

/** What a row of both interfaces takes. */
export interface ProductItemProps {
  item: ParsedProduct;
  /** Gets the product that is tapped. */
  setProduct?: (product: ParsedProduct) => void;
  /** Asks what the preferred list is. */
  setVisibleInformation?: (isVisible: boolean) => void;
}

/** What both interfaces' details need of the screen that shows them. */
export interface ProductDetailsProps {
  product: ParsedProduct;
  /** The card's rules are on their way. */
  loadingDetail?: boolean;
  /** The user simulates a purchase with prescription. */
  withReceipt: boolean;
  setWithReceipt: (withReceipt: boolean) => void;
  onBookmarkedPress: (productId: string) => void;
  /** Asks for the card's rules again, where there is somebody to ask. */
  retry?: () => void;
  /** The user is done with the product. */
  close: () => void;
  /** Closes the details on the way to another screen. */
  closeBottomSheet: () => void;
}

export interface ProductSheetProps extends Omit<ProductDetailsProps, 'product'> {
  /** The sheet is open while there is one. */
  opened: ParsedProduct | undefined;
  /** The sheet was closed from outside of its content. */
  dismiss: () => void;
}
