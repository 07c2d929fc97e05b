import { useSyncExternalStore } from 'react';
import { sending } from './sending';

/** The shipment that is being sent now, whichever screen has started it. */
export const useSending = () => useSyncExternalStore(sending.subscribe, sending.current);
