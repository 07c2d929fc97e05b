import { BackHandler } from 'react-native';
import { useFocusedBackKey } from '@/components/Header';
import { signOut } from '@/flows/sign-out';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';

/**
 * Android's back key on the home. On the first tab it does nothing. On the other tabs it signs the person
 * out and closes the app, which opens with the welcome the next time.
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
