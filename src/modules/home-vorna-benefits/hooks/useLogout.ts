import { signOut } from '@/flows/sign-out';
import { useNavigation } from '@/services/navigation';

/** Signs the user out and leads to the sign-in screen. */
export function useLogout() {
  const navigation = useNavigation();
  return () => signOut('login', navigation);
}
