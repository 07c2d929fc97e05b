import type { ParamsOf } from './params';

export const REFUND_SCREEN = {
  MY_REFUNDS: 'refund/my-refunds',
  PRODUCTS: 'refund/products',
} as const;

export type RefundParams = ParamsOf<typeof REFUND_SCREEN>;
