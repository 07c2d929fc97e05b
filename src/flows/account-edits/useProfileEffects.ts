/*
 * Joins the account hooks into one object for the screens. A single progress object goes to the
 * credential, personal and card hooks, so an edit started in one blocks the others, and they
 * report into the same loading and error state. Reading the profiles stays outside that lock.
 */
import { useCallback } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { getAllStatus, getProfileStatus } from '@/services/beneficiary/profileStatus';
import { useCardPinEdit } from './useCardPinEdit';
import { useCredentialEdits } from './useCredentialEdits';
import { useEditProgress } from './useEditProgress';
import { usePersonalEdits } from './usePersonalEdits';
import { useProfilesRead } from './useProfilesRead';
import {
  getChangeEmailValidations,
  getChangePasswordCardValidations,
  getChangePasswordValidations,
  type PasswordValues,
} from './validations';

type Options = {
  /** Whether the screen belongs to the new interface, which has other messages and next screens. */
  isVorna?: boolean;
};

/** All functions that change the signed-in user's account. */
export const useProfileEffects = ({ isVorna = false }: Options = {}) => {
  const [{ beneficiary }] = useBeneficiaryService();
  const [state, progress] = useEditProgress(isVorna);
  // Bound into the PIN validation below, so screens need not pass it. A changed birth date gives
  // that callback a new identity.
  const birth = beneficiary.person?.birth;

  return {
    ...state,
    ...useCredentialEdits(progress, isVorna),
    ...usePersonalEdits(progress, isVorna),
    ...useCardPinEdit(progress),
    ...useProfilesRead(),
    beneficiary,
    getAllStatus,
    getProfileStatus,
    removeErrorInCurrentPassword: useCallback(
      () => progress.setIsCurrentPasswordError(false),
      [progress],
    ),
    getChangePasswordValidations,
    getChangePasswordCardValidations: useCallback(
      (values: PasswordValues, isPinOnly?: boolean) =>
        getChangePasswordCardValidations(values, isPinOnly, birth),
      [birth],
    ),
    getChangeEmailValidations,
  };
};
