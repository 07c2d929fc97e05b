import { useMemo } from 'react';
import { signOut } from '@/flows/sign-out';
import { PROFILE_SCREEN } from '@/routes';
import { getClient } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { useProfileService } from '@/services/profile';
import { useSavedUsersEffects } from '@/services/saved-accounts';
import { useStatus } from '@/services/status';
import { MUTATION_CHANGE_EMAIL, MUTATION_CHANGE_PASSWORD } from './editDocuments';
import type { EditProgress } from './useEditProgress';

type PasswordChange = { readonly currentPassword: string; readonly newPassword: string };

/** Changes of the app password and of the e-mail; both ask for the current password. */
export const useCredentialEdits = (progress: EditProgress) => {
  const [{ data }, { updateProfileInNextLaunch }] = useProfileService();
  const profileId = data.profile?.id;
  const { removeUser } = useSavedUsersEffects();
  const { navigate, reset } = useNavigation();
  const { addSuccess } = useStatus();

  return useMemo(() => {
    /** The password is changed by now, whatever becomes of this. */
    const askForNewPassword = async () => {
      if (profileId) await removeUser(profileId, true).catch(() => undefined);
      await signOut('login', { reset });
      addSuccess({
        message:
          'Tudo certo, senha atualizada! Por questões de segurança, você será redirecionado ao login',
      });
    };

    return {
      changePassword: ({ currentPassword, newPassword }: PasswordChange) =>
        progress.runAlone(async () => {
          progress.setIsChangingPassword(true);
          try {
            await getClient('sso').mutate({
              mutation: MUTATION_CHANGE_PASSWORD,
              variables: { currentPassword, newPassword },
            });
            await askForNewPassword();
          } catch (failure) {
            progress.showPasswordError(failure);
          } finally {
            progress.setIsChangingPassword(false);
          }
        }),

      changeEmail: ({ newEmail, password }: { newEmail: string; password: string }) =>
        progress.runAlone(async () => {
          progress.setIsCurrentPasswordError(false);
          try {
            const { data: answer } = await getClient('sso').mutate({
              mutation: MUTATION_CHANGE_EMAIL,
              variables: { newEmail, password },
            });
            if (!answer?.changeEmail) return;
            await updateProfileInNextLaunch();
            navigate(PROFILE_SCREEN.EMAIL_SENT, { email: answer.changeEmail.pendingEmail });
          } catch (failure) {
            progress.showPasswordError(failure);
          }
        }),
    };
  }, [profileId, progress, removeUser, updateProfileInNextLaunch, navigate, reset, addSuccess]);
};
