import { decodeJWT } from '@/services/identity-provider';
import { getItem, removeItem, setItem } from '@/services/storage';
import type { SSOProfile } from './types';

const PROFILE = 'sso_profile_data';
const STALE = 'update_profile_data';

/** Marks the stored profile as old, so that it is not restored. */
export const markProfileStale = () => setItem(STALE, JSON.stringify({ updateProfile: true }));

/** Reads the profile from the session token and stores it. Gives null if there is no readable token. */
export async function storeProfileFromToken(): Promise<SSOProfile | null> {
  const token = await getItem('token');
  const claims = token && decodeJWT(token);
  if (!claims) return null;

  const profile: SSOProfile = {
    id: claims.sub,
    email: claims.email,
    name: claims.name,
    profiles: claims.profiles,
    mobileNumber: claims.mobile_number,
    identity: claims.identity,
  };
  await setItem(PROFILE, JSON.stringify(profile));
  return profile;
}

/** The stored profile, or an empty record. */
export const readStoredProfile = async (): Promise<SSOProfile> =>
  JSON.parse((await getItem(PROFILE)) ?? '{}');

/** Changes the stored profile after an edit, because the token keeps the old data until the next sign-in. */
export const changeStoredProfile = async (changes: {
  readonly name?: string | null;
  readonly mobileNumber?: string | null;
}) => setItem(PROFILE, JSON.stringify({ ...(await readStoredProfile()), ...changes }));

/** The stored profile, or an empty record. Null if it is marked as old or if nobody is signed in. */
export async function restoreProfile(): Promise<SSOProfile | null> {
  const marker: { updateProfile?: boolean } = JSON.parse((await getItem(STALE)) ?? '{}');
  if (marker.updateProfile === true) {
    await removeItem(STALE);
    return null;
  }
  const token = await getItem('token');
  const profile = await readStoredProfile();
  return token && token !== 'error' ? profile : null;
}
