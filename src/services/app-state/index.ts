export { AppStateContext, AppStateProvider, useAppState } from './AppState';
export { RefundStateProvider, useRefundState } from './RefundState';
export type * from './types';
export { useCurrentSale } from './useCurrentSale';
export { useRouteContext } from './useRouteContext';
