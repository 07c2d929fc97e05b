import { eventNamed } from '@/services/analytics';

export const handleRefundFailBindToken = eventNamed('handleRefundFailBindToken');
