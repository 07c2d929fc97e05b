import { useEffect, useState } from 'react';
import { isScreenReaderEnabled } from '@/platform/screen-reader';

/** Whether the screen was being read aloud when the component was first shown. */
export function useScreenReader(): boolean {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    isScreenReaderEnabled().then(setIsOn, () => undefined);
  }, []);
  return isOn;
}
