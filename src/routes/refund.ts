import type { ParamsOf } from './params';

const REFUND_SCREEN = {
  MY_REFUNDS: 'refund/my-refunds',
  PRODUCTS: 'refund/products',
} as const;

/** What a push message may open. */
export const REFUND_FROM_PUSH = [REFUND_SCREEN.MY_REFUNDS] as const;

export type RefundParams = ParamsOf<typeof REFUND_SCREEN>;
