import { useEffect, useState } from 'react';
import { isScreenReaderEnabled } from '@/platform/screen-reader';

/** Whether a screen reader was on when the component was first shown. */
export function useScreenReader(): boolean {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    isScreenReaderEnabled().then(setIsOn, () => undefined);
  }, []);
  return isOn;
}
