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

/** Everything with which a screen changes the signed-in user's account. */
export const useProfileEffects = () => {
  const [{ beneficiary }] = useBeneficiaryService();
  const [state, progress] = useEditProgress();
  const birth = beneficiary.person?.birth;

  return {
    ...state,
    ...useCredentialEdits(progress),
    ...usePersonalEdits(progress),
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
