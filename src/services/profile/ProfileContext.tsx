import { useApolloClient } from '@apollo/client/react';
import { createContext, type PropsWithChildren, use, useCallback, useMemo, useState } from 'react';
import { useSessionReset } from '@/services/session-reset';
import { useStatus } from '@/services/status';
import { expectBalances, QUERY_BALANCE_VORNABENEFITS_BY_BENEFICIARY } from '@/services/wallet';
import { markProfileStale, restoreProfile, storeProfileFromToken } from './storedProfile';
import type { SSOProfile } from './types';

type ProfileState = {
  data: { profile?: SSOProfile };
  loading: boolean;
  error?: boolean;
};

type ProfileActions = {
  /** Starts to read the profile from the session token; gives the function that calls it off. */
  getProfileFromSSO: () => Promise<() => void>;
  initializeProfileData: () => Promise<SSOProfile | null>;
  /** After an edit: the next initialization reads the profile anew. */
  updateProfileInNextLaunch: () => Promise<void>;
  /** The wallet's group of accounts; null when the user has none or it cannot be read. */
  getBalanceAccountGroupsId: () => Promise<string | null>;
  resetProfile: () => void;
  resetProfileError: () => void;
};

/** Who is signed in, as the identity service says. */
export const useProfileService = () => use(ProfileContext);

/** A fresh token is not read at once: the sign-in screen shows its outcome meanwhile. */
const READING_DELAY = 2_000;

export function ProfileContextProvider({ children }: PropsWithChildren) {
  const [profile, setProfile] = useState<SSOProfile>();
  const [error, setError] = useState<boolean>();
  const client = useApolloClient();
  const { addApiError } = useStatus();

  const resetProfile = useCallback(() => setProfile(undefined), []);
  useSessionReset(resetProfile);

  const actions: ProfileActions = useMemo(
    () => ({
      getProfileFromSSO: async () => {
        const timer = setTimeout(async () => {
          const read = await storeProfileFromToken().catch(() => null);
          if (read) setProfile(read);
        }, READING_DELAY);
        return () => clearTimeout(timer);
      },
      initializeProfileData: async () => {
        const restored = await restoreProfile();
        if (restored) setProfile(restored);
        return restored;
      },
      updateProfileInNextLaunch: markProfileStale,
      getBalanceAccountGroupsId: async () => {
        // The home, which comes next, shows them without another wait.
        const keepBalances = expectBalances();
        try {
          const { data, error: failure } = await client.query({
            query: QUERY_BALANCE_VORNABENEFITS_BY_BENEFICIARY,
            fetchPolicy: 'no-cache',
            errorPolicy: 'all',
          });
          if (failure) {
            setError(true);
            addApiError({ message: 'Ooops, não foi possível acessar os dados do seu perfil.' });
          }
          if (data && !failure) keepBalances(data);
          return data?.VornaWallet_balanceAccountGroups?.id ?? null;
        } catch {
          return null;
        }
      },
      resetProfile,
      resetProfileError: () => setError(false),
    }),
    [client, addApiError, resetProfile],
  );

  const value = useMemo(
    () => [{ data: { profile }, loading: false, error }, actions] as const,
    [profile, error, actions],
  );
  return <ProfileContext value={value}>{children}</ProfileContext>;
}

const doNothing = () => undefined;

export const ProfileContext = createContext<readonly [ProfileState, ProfileActions]>([
  { data: {}, loading: false },
  {
    getProfileFromSSO: async () => doNothing,
    initializeProfileData: async () => null,
    updateProfileInNextLaunch: async () => undefined,
    getBalanceAccountGroupsId: async () => null,
    resetProfile: doNothing,
    resetProfileError: doNothing,
  },
]);
