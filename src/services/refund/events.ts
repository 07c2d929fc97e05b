/*
 * Names the events for refund failures in one place; index.ts passes on all but the one for token
 * binding.
 */
import { eventNamed } from '@/services/analytics';

export const handleRefundFailBindToken = eventNamed('handleRefundFailBindToken');
export const handleRefundFailSendDocument = eventNamed('handleRefundFailSendDocument');
export const handleRefundFailSendRefund = eventNamed('handleRefundFailSendRefund');
export const handleRefundFailUpatePaymentAccount = eventNamed(
  'handleRefundFailUpatePaymentAccount',
);
