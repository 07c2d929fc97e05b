import { useCallback, useState } from 'react';
import { PrescriptionSchema, withDatabase } from '@/services/database';
import { useFocusEffect } from '@/services/navigation';
import type { PrescriptionRecord } from './PrescriptionStore';

/**
 * The pictures that `find` reads from this phone: read when the screen is shown, and again after each
 * change of a picture. Undefined until they are read.
 */
export function usePictures(find: () => Promise<readonly PrescriptionRecord[]>) {
  const [pictures, setPictures] = useState<readonly PrescriptionRecord[]>();
  useFocusEffect(
    useCallback(() => {
      let newest: object | undefined;
      const read = async () => {
        const own = {};
        newest = own;
        const found = await find();
        if (newest === own) setPictures(found);
      };
      void read();
      const watched = withDatabase(async (database) =>
        database.addListener(PrescriptionSchema, read),
      );
      return () => {
        newest = undefined;
        void watched.then((stop) => stop?.());
      };
    }, [find]),
  );
  return pictures;
}
