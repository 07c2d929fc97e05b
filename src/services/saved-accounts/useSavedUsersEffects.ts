/*
 * Saves, looks up and removes sign-in accounts in the phone's database, encrypting them on the way
 * in and decrypting them on the way out. Lookups go through `readAccounts`, which decrypts the
 * whole table, so a single unreadable record makes the whole read fail.
 */
import { useMemo, useState } from 'react';
import { remove, SavedUserSchema, save, select } from '@/services/database';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { type Account, decryptUser, encryptUser, type SavedAccount } from './accounts';

/** Stores accounts on the phone for the next sign-in. */
export const useSavedUsersEffects = () => {
  const [savedUsers, setSavedUsers] = useState<readonly SavedAccount[]>([]);
  const [loading, setLoading] = useState(false);
  const { navigate } = useNavigation();
  const { addError } = useStatus();

  // The functions stay the same ones until `navigate` or `addError` changes, so effects can depend
  // on them.
  const actions = useMemo(() => {
    const initialize = () => navigate('initializing');

    return {
      /** Reads the accounts, but shows screens only whether that has worked. */
      getSavedUsers: async () => {
        setLoading(true);
        try {
          await readAccounts();
          setSavedUsers([]);
        } catch {
          addError({ message: 'Não foi possível concluir a busca.' });
        } finally {
          setLoading(false);
        }
      },

      saveUser: async (account: Account) => {
        setLoading(true);
        try {
          await save(SavedUserSchema, encryptUser(account));
        } catch {
          addError({ message: 'Não foi possível salvar o usuário.' });
        }
        // This also runs after a failed save: the error is reported, but the person still moves
        // on.
        initialize();
        setLoading(false);
      },

      removeUser: async (key: string, stay = false) => {
        // A failure here goes to the caller, and no navigation follows.
        await remove(SavedUserSchema, { uuid: key });
        setLoading(false);
        if (!stay) initialize();
      },

      checkUserSaved: async ({ uuid }: { readonly uuid?: string }) => {
        try {
          return (await readAccounts()).some((account) => account.uuid === uuid);
        } catch {
          // False can therefore also mean that the accounts couldn't be read.
          return false;
        }
      },
    };
  }, [navigate, addError]);

  return { savedUsers, loading, ...actions };
};

const readAccounts = async () => ((await select(SavedUserSchema)) ?? []).map(decryptUser);
