import type { EventParameters } from '@/platform/analytics';
import { logEvent } from '@/services/analytics';

/** An event with the caller's parameters; the action of the event itself comes before theirs. */
const statementEvent =
  (name: string, fixed: EventParameters = {}) =>
  (parameters: EventParameters) =>
    logEvent(name, { ...parameters, ...fixed });

export const onChangeMonth = statementEvent('onChangeMonth', { action: 'click' });
export const getPurchases = statementEvent('getPurchases', { action: 'load_data' });
export const handleGetPurchases = statementEvent('handleGetPurchases', { action: 'load_result' });
export const onSlideHeader = statementEvent('onSlideHeader');
export const onExtractItemPress = statementEvent('onExtractItemPress');
export const onBtnSendPrescriptionPress = statementEvent('onBtnSendPrescriptionPress');
