import { useAppState } from '@/services/app-state';

/** The data that the signed-in person has typed for dependents since the app started. */
export function useInvites() {
  const { invites, saveInvite } = useAppState();
  return { invites, saveInvite };
}
