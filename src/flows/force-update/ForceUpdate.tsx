import { type PropsWithChildren, useEffect, useState } from 'react';
import { forceUpdateEvent } from './forceUpdateEvent';
import { UpdateScreen } from './UpdateScreen';

/** Takes the whole app away once it is found too old, until the process ends. */
export const ForceUpdate = ({ children }: PropsWithChildren) => {
  const [isForced, setIsForced] = useState(false);
  useEffect(() => forceUpdateEvent.listen(() => setIsForced(true)), []);
  return isForced ? <UpdateScreen /> : children;
};
