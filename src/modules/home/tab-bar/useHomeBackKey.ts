import { BackHandler } from 'react-native';
import { useFocusedBackKey } from '@/components/Header';
import { signOut } from '@/flows/sign-out';
import { useNavigation } from '@/services/navigation';
import { useExclusive } from '@/services/timing';

/**
 * What Android's back key does while no other stack lies over the home: nothing on the first tab. On
 * the others it ends the session and leaves the app, which opens at the welcome the next time.
 */
export function useHomeBackKey(isOnFirstTab: boolean) {
  const navigation = useNavigation();
  const [leave] = useExclusive(async () => {
    await signOut('welcome', navigation, { keepsMessages: true });
    BackHandler.exitApp();
  });
  useFocusedBackKey(() => {
    if (!isOnFirstTab) void leave();
  });
}
