/*
 * Sends a new name or mobile number to the server and carries the answer to the places that hold
 * it. Both edits run inside `progress.run`, which tracks loading, and their failures are told by
 * `showFirstError`. After the mutation the stored profile is changed first, then `show` updates
 * the beneficiary in memory, reports the success and changes the screen.
 */
import { useMemo } from 'react';
import { type Beneficiary, useBeneficiaryService } from '@/beneficiary';
import { getClient } from '@/graphql';
import { PROFILE_SCREEN } from '@/modules/routes';
import { useNavigation } from '@/navigation';
import { useProfileService } from '@/profile';
import { useStatus } from '@/status';
import { MUTATION_CHANGE_MOBILE_NUMBER, MUTATION_CHANGE_NAME } from './editDocuments';
import { changeStoredProfile } from './storedProfile';
import type { EditProgress } from './useEditProgress';

/** Changes of the name and the mobile phone. */
export const usePersonalEdits = (progress: EditProgress) => {
  const [{ beneficiary }, { saveBeneficiaryData }] = useBeneficiaryService();
  const [, { updateProfileInNextLaunch }] = useProfileService();
  const { goBack, navigate } = useNavigation();
  const { addSuccess } = useStatus();

  return useMemo(() => {
    const show = async (person: Beneficiary['person'], message: string) => {
      // Only the given fields of the person are replaced: `{ name }` leaves the phones as they
      // were. The copy starts from the `beneficiary` of the last render, which is why it is a
      // dependency of the memo.
      saveBeneficiaryData({ ...beneficiary, person: { ...beneficiary.person, ...person } });
      await updateProfileInNextLaunch();
      addSuccess({ message });
      goBack();
      navigate(PROFILE_SCREEN.PERSONAL_INFO);
    };

    const run = (edit: () => Promise<void>) =>
      progress.run(async () => {
        // Failures are caught inside the tracked request, so `progress.run` resolves and callers
        // get no rejection to handle.
        try {
          await edit();
        } catch (failure) {
          progress.showFirstError(failure);
        }
      });

    return {
      changeName: (values: { name: string }) =>
        run(async () => {
          const { data } = await getClient('sso').mutate({
            mutation: MUTATION_CHANGE_NAME,
            variables: { newName: values.name },
          });
          // An answer without an updated profile ends the edit here: nothing is stored and the
          // screen stays open.
          if (!data?.updateProfile) return;
          // The name is taken from the answer, not from the form, so the app keeps what the server
          // returned.
          const { name } = data.updateProfile;
          await changeStoredProfile({ name });
          await show({ name }, 'Tudo certo, nome atualizado!');
        }),

      changePhone: (values: { phone: string }) =>
        run(async () => {
          const { data } = await getClient('sso').mutate({
            mutation: MUTATION_CHANGE_MOBILE_NUMBER,
            variables: { newMobileNumber: values.phone },
          });
          if (!data?.updateProfile) return;
          const { mobileNumber } = data.updateProfile;
          await changeStoredProfile({ mobileNumber });
          const phone = { __typename: 'Beneficiary_Phone', phone: mobileNumber };
          // The new number goes to the front and the earlier ones stay: A added to [B] gives [A,
          // B]. A person without a list gets one with a single entry.
          const phones = [phone, ...(beneficiary.person?.phones ?? [])];
          await show({ phones }, 'Tudo certo, telefone atualizado!');
        }),
    };
  }, [
    beneficiary,
    progress,
    saveBeneficiaryData,
    updateProfileInNextLaunch,
    goBack,
    navigate,
    addSuccess,
  ]);
};
