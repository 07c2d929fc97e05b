import { useEffect } from 'react';
import { useNavigation } from '@/services/navigation';

/** Leaves a screen that was opened without what it is about. */
export const GoBack = () => {
  const { goBack } = useNavigation();
  useEffect(goBack, [goBack]);
  return null;
};
