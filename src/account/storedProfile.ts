import { getItem, setItem } from '@/storage';

type Changes = { readonly name?: string | null; readonly mobileNumber?: string | null };

/** Changes the stored profile too: a refresh of the beneficiary takes name and phone from there. */
export const changeStoredProfile = async (changes: Changes) => {
  const stored: object = JSON.parse((await getItem('sso_profile_data')) ?? '{}');
  await setItem('sso_profile_data', JSON.stringify({ ...stored, ...changes }));
};

export const readStoredEmail = async (): Promise<string | undefined> =>
  JSON.parse((await getItem('sso_profile_data')) ?? '{}').email;
