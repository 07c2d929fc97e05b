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
  /** Reads the profile from the session token a little later. Gives a function that cancels this. */
  getProfileFromSSO: () => Promise<() => void>;
  initializeProfileData: () => Promise<SSOProfile | null>;
  /** Call it after a change: `initializeProfileData` then reads the profile again from the token. */
  updateProfileInNextLaunch: () => Promise<void>;
  /** The id of the wallet's group of accounts, or null if there is none or it can't be loaded. */
  getBalanceAccountGroupsId: () => Promise<string | null>;
  resetProfile: () => void;
  resetProfileError: () => void;
};

/** The signed-in person, as the identity service describes them. */
export const useProfileService = () => use(ProfileContext);

/** How many milliseconds to wait before the profile is read, while the sign-in shows its result. */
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
        // Shares the balances of the answer, so that the home can show them at once.
        const keepBalances = expectBalances();
        try {
          const { data, error: failure } = await client.query({
            query: QUERY_BALANCE_VORNABENEFITS_BY_BENEFICIARY,
            fetchPolicy: 'no-cache',
            errorPolicy: 'all',
          });
          const id = data?.VornaWallet_balanceAccountGroups?.id ?? null;
          if (failure && !id) {
            setError(true);
            addApiError({ message: 'Ooops, não foi possível acessar os dados do seu perfil.' });
          }
          if (data && !failure) keepBalances(data);
          return id;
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
