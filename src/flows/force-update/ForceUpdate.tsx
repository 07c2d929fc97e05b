import { type PropsWithChildren, useState } from 'react';
import { useSignal } from '@/services/signal';
import { forceUpdateEvent } from './forceUpdateEvent';
import { UpdateScreen } from './UpdateScreen';

/** Replaces the whole app by the update screen if this version is too old. */
export const ForceUpdate = ({ children }: PropsWithChildren) => {
  const [isForced, setIsForced] = useState(false);
  useSignal(forceUpdateEvent, () => setIsForced(true));
  return isForced ? <UpdateScreen /> : children;
};
