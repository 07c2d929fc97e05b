import { useEffect } from 'react';
import { useNavigation } from '@/services/navigation';

/** Goes back at once. Used if a screen was opened without the data it needs. */
export const GoBack = () => {
  const { goBack } = useNavigation();
  useEffect(goBack, [goBack]);
  return null;
};
