import { type PropsWithChildren, useState } from 'react';
import { useSignal } from '@/services/signal';
import { forceUpdateEvent } from './forceUpdateEvent';
import { UpdateScreen } from './UpdateScreen';

/** Takes the whole app away once it is found too old, until the process ends. */
export const ForceUpdate = ({ children }: PropsWithChildren) => {
  const [isForced, setIsForced] = useState(false);
  useSignal(forceUpdateEvent, () => setIsForced(true));
  return isForced ? <UpdateScreen /> : children;
};
