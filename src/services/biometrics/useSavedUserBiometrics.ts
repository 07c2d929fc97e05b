/*
 * The hook reads and writes the encrypted sign-in records and holds decrypted copies in React
 * state. One group of actions works on the records of all profiles, and a second one follows the
 * signed-in profile and decides about the suggestion. Successful writes go to the database first
 * and then reload the list from there, so the state isn't patched by hand. The state belongs to
 * each component that calls the hook: a change made through one instance reaches another only when
 * that one loads again.
 */
import { useEffect, useMemo, useState } from 'react';
import {
  type ChangesOf,
  remove,
  SavedUserBiometricsSchema,
  save,
  select,
  selectByPrimaryKey,
  update,
} from '@/services/database';
import { useProfileService } from '@/services/profile';
import { isBiometrySwitchedOn } from './consent';
import { isNudgeDue } from './nudge';
import type { BiometricAccount, UserBiometrics } from './records';

/** The ciphers, which few need before they sign in. */
const ciphers = () => import('./records');

/** The sign-in records of the profiles on this device, and whether the home suggests biometrics. */
export const useSavedUserBiometrics = ({ loadCurrentUserOnMount = true } = {}) => {
  const [{ data }] = useProfileService();
  const profileId = data.profile?.id;
  const [loading, setLoading] = useState(false);
  const [savedUsersBiometrics, setSavedUsers] = useState<readonly UserBiometrics[]>([]);
  const [currentUserBiometrics, setCurrentUser] = useState<UserBiometrics>();
  const [usersBiometrics, setLastActive] = useState<UserBiometrics>();
  const [showBiometricModal, setShowModal] = useState(false);

  // The empty dependency list keeps these functions the same across renders. The effects below
  // depend on them, and a new object at each render would reload the list, set state and render
  // again without end.
  const records = useMemo(() => {
    const getSavedUsersBiometrics = async () => {
      setLoading(true);
      try {
        const records = (await select(SavedUserBiometricsSchema)) ?? [];
        // The ciphers are loaded only if there is something to decrypt.
        const users =
          records.length > 0 ? records.map((await ciphers()).decryptUserBiometrics) : [];
        setSavedUsers(users);
        return users;
      } catch {
        // Undefined means that reading failed, unlike an empty list. The list already in state
        // stays as it was.
        return undefined;
      } finally {
        setLoading(false);
      }
    };

    return {
      getSavedUsersBiometrics,

      /** The last one with biometrics on goes to `usersBiometrics`. */
      getLastUserSavedBiometrics: async () => {
        const users = await getSavedUsersBiometrics();
        const last = users?.findLast((user) => user.isBiometricActive);
        // If no record is active or reading failed, the earlier value remains.
        if (last) setLastActive(last);
      },

      getSavedUserBiometricsById,

      saveUserBiometrics: async (account: BiometricAccount) => {
        setLoading(true);
        try {
          const { encryptUserBiometrics } = await ciphers();
          await save(SavedUserBiometricsSchema, encryptUserBiometrics(account));
          await getSavedUsersBiometrics();
        } catch {
          // On success the reload has already cleared the loading flag, so only a failure before
          // it needs this. The error isn't passed on: the promise resolves either way.
          setLoading(false);
        }
      },

      removeUser: async (id: string) => {
        // An unknown id ends here, without a delete or a reload.
        if (!(await selectByPrimaryKey(SavedUserBiometricsSchema, id))) return;
        await remove(SavedUserBiometricsSchema, { uuid: id });
        await getSavedUsersBiometrics();
      },

      /** The fields are stored as given: texts that are kept secret come encrypted. */
      updateUser: async (id: string, fields: ChangesOf<typeof SavedUserBiometricsSchema>) => {
        await update(SavedUserBiometricsSchema, id, fields);
        await getSavedUsersBiometrics();
      },
    };
  }, []);

  // These actions are rebuilt when the profile changes, which also makes the effect below load the
  // new person's record.
  const nudge = useMemo(() => {
    const handleLoadCurrentUser = async () => {
      if (!profileId) return undefined;
      try {
        const isSwitchedOn = await isBiometrySwitchedOn();
        const user = await getSavedUserBiometricsById(profileId);
        setCurrentUser(user);
        // The modal is only ever opened here. A due count, such as 3, has no effect while
        // biometrics are switched on.
        if (!isSwitchedOn && (await isNudgeDue())) setShowModal(true);
        return user;
      } catch {
        return undefined;
      }
    };

    const handleCloseBiometricsModal = async () => {
      // Closing comes first, so the modal disappears at once and stays closed even if the update
      // fails.
      setShowModal(false);
      if (!profileId) return;
      const closed = { showBiometricModal: false, lastModalAppearanceDate: new Date() };
      await records.updateUser(profileId, closed);
      setCurrentUser(await getSavedUserBiometricsById(profileId));
    };

    return { handleLoadCurrentUser, handleCloseBiometricsModal };
  }, [profileId, records]);

  useEffect(() => {
    records.getSavedUsersBiometrics();
  }, [records]);

  useEffect(() => {
    if (loadCurrentUserOnMount) nudge.handleLoadCurrentUser();
  }, [loadCurrentUserOnMount, nudge]);

  return {
    ...records,
    ...nudge,
    currentUserBiometrics,
    showBiometricModal,
    savedUsersBiometrics,
    usersBiometrics,
    loading,
  };
};

/**
 * Gives undefined both for an id without a record and for a failed read or decryption, so callers
 * can't tell these apart.
 */
const getSavedUserBiometricsById = async (id: string) => {
  try {
    const record = await selectByPrimaryKey(SavedUserBiometricsSchema, id);
    return record && (await ciphers()).decryptUserBiometrics(record);
  } catch {
    return undefined;
  }
};
