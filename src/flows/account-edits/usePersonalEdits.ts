/*
 * Changes one profile field at a time on the server, then copies the result into the local data.
 * Each edit sends its mutation, writes the returned value to the stored profile and hands it to
 * show, which updates the beneficiary, announces success and leaves the form. The run helper wraps
 * both edits in the shared lock and turns a failure at any of these steps into an error message.
 */
import { useMemo } from 'react';
import { type Beneficiary, useBeneficiaryService } from '@/services/beneficiary';
import { getClient } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { changeStoredProfile, useProfileService } from '@/services/profile';
import { useLatest } from '@/services/timing';
import { MUTATION_CHANGE_MOBILE_NUMBER, MUTATION_CHANGE_NAME } from './documents';
import type { EditProgress } from './useEditProgress';

/** Changes the name and the mobile phone number. */
export const usePersonalEdits = (progress: EditProgress, isVorna: boolean) => {
  const [state, { saveBeneficiaryData }] = useBeneficiaryService();
  // The person's data may be loaded again during the edit.
  const latest = useLatest(state.beneficiary);
  const [, { updateProfileInNextLaunch }] = useProfileService();
  const { goBack, returnTo, isFocused } = useNavigation();

  return useMemo(() => {
    const show = async (changes: Beneficiary['person'], message: string) => {
      // Reads the ref after the server has answered, so that data loaded meanwhile is not
      // overwritten with an older copy. The merge is shallow: { name: 'B' } over { name: 'A',
      // phones: [p] } gives { name: 'B', phones: [p] }.
      const beneficiary = latest.current;
      saveBeneficiaryData({ ...beneficiary, person: { ...beneficiary.person, ...changes } });
      await updateProfileInNextLaunch();
      progress.showSuccess(message);
      // If the user has opened another screen during the edit, that screen stays.
      if (!isFocused()) return;
      if (isVorna) goBack();
      else returnTo('profile/personal-info');
    };

    const run = (edit: () => Promise<void>) =>
      progress.runAlone(async () => {
        try {
          await edit();
        } catch (failure) {
          // Uses showFirstError and not showPasswordError, because these edits send no password
          // and must not mark that field.
          progress.showFirstError(failure);
        }
      });

    return {
      changeName: (values: { name: string }) =>
        run(async () => {
          // Keyboards add a blank after a word. The blank would count as the last name.
          const newName = values.name.trim();
          const { data } = await getClient('sso').mutate({
            mutation: MUTATION_CHANGE_NAME,
            variables: { newName },
          });
          if (!data?.updateProfile) throw new Error('No profile came back');
          // The name as the server returns it wins; newName fills in when it comes back null.
          const name = data.updateProfile.name ?? newName;
          await changeStoredProfile({ name });
          await show({ name }, 'Tudo certo, nome atualizado!');
        }),

      changePhone: (values: { phone: string }) =>
        run(async () => {
          const { data } = await getClient('sso').mutate({
            mutation: MUTATION_CHANGE_MOBILE_NUMBER,
            variables: { newMobileNumber: values.phone },
          });
          if (!data?.updateProfile) throw new Error('No profile came back');
          const mobileNumber = data.updateProfile.mobileNumber ?? values.phone;
          await changeStoredProfile({ mobileNumber });
          const phone = { __typename: 'Beneficiary_Phone', phone: mobileNumber };
          // The merge in show replaces the whole phones list, so the older numbers must be copied
          // in behind the new one: [p1] becomes [new, p1]. Without a person or phones, the list
          // holds just the new number.
          const phones = [phone, ...(latest.current.person?.phones ?? [])];
          await show({ phones }, 'Tudo certo, telefone atualizado!');
        }),
    };
  }, [
    latest,
    progress,
    isVorna,
    saveBeneficiaryData,
    updateProfileInNextLaunch,
    goBack,
    returnTo,
    isFocused,
  ]);
};
