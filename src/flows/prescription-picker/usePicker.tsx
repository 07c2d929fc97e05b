import { useState } from 'react';
import { ImagePicker } from './ImagePicker';

/**
 * Gives a function that opens the picker, and the picker itself, which the screen has to show while it is
 * open. `onPicked` gets the local address of the picture or PDF. It isn't called if the user chose none.
 */
export function usePicker(onPicked: (path: string) => unknown) {
  const [isPicking, setIsPicking] = useState(false);
  const onPicture = (path: string | null) => {
    setIsPicking(false);
    if (path) onPicked(path);
  };
  const picker = isPicking && <ImagePicker onPicture={onPicture} />;
  return [() => setIsPicking(true), picker] as const;
}
