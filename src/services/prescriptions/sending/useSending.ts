import { useSyncExternalStore } from 'react';
import { sending } from './sending';

/** The sending that runs now, whichever screen has started it. */
export const useSending = () => useSyncExternalStore(sending.subscribe, sending.current);
