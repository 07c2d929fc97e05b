import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { signOut } from '@/flows/sign-out';
import { useIsFocused, useNavigation } from '@/services/navigation';
import { useExclusive } from '@/services/timing';

/**
 * What Android's back key does while no other stack lies over the home: nothing on the first tab. On
 * the others it ends the session and leaves the app, which opens at the welcome the next time.
 */
export const BackKey = ({ isOnFirstTab }: { isOnFirstTab: boolean }) => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [leave] = useExclusive(async () => {
    await signOut('welcome', navigation, { keepsMessages: true });
    BackHandler.exitApp();
  });

  useEffect(() => {
    if (!isFocused) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!isOnFirstTab) void leave();
      return true;
    });
    return () => subscription.remove();
  }, [isFocused, isOnFirstTab, leave]);

  return null;
};
