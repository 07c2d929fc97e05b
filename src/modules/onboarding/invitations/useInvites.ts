import { useAppState } from '@/services/app-state';

/** What has been typed for dependents since the app started, for as long as the same person is there. */
export function useInvites() {
  const { invites, saveInvite } = useAppState();
  return { invites, saveInvite };
}
