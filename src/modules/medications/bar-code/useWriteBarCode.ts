import { useState } from 'react';
import { useNavigation } from '@/services/navigation';
import { onSearchByEANPress } from '../events';
import type { SearchRoute } from './useBarCodeSearch';

const LEAST = 8;
const MOST = 13;

/** Holds the typed digits of a bar code and searches for them, without checking them. */
export function useWriteBarCode(search: SearchRoute) {
  const { navigate } = useNavigation();
  const [ean, setEan] = useState('');
  return {
    field: {
      value: ean,
      onChange: setEan,
      placeholder: '0000000000000',
      keyboardType: 'number-pad',
      maxLength: MOST,
      autoFocus: true,
    },
    canContinue: ean.length >= LEAST,
    proceed() {
      onSearchByEANPress({ ean });
      navigate(search, { term: ean });
    },
  } as const;
}
