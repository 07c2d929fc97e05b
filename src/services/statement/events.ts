import { type EventParameters, logEvent } from '@/services/analytics';

/** Creates a function that logs an event. Its own `action` overrides that of the caller. */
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
