/*
 * Sends the password and e-mail mutations to the 'sso' client and then moves the user on. Both
 * edits go through progress.runAlone, so they share one lock and the error state of the calling
 * screen. A password change signs the user out and leads to login or welcome, depending on
 * isVorna. An e-mail change keeps the session, calls updateProfileInNextLaunch and leaves the form
 * if it is still in view.
 */
import { useMemo } from 'react';
import { signOut } from '@/flows/sign-out';
import { getClient } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { useProfileService } from '@/services/profile';
import { useSavedUsersEffects } from '@/services/saved-accounts';
import { MUTATION_CHANGE_EMAIL, MUTATION_CHANGE_PASSWORD } from './documents';
import type { EditProgress } from './useEditProgress';

type PasswordChange = { readonly currentPassword: string; readonly newPassword: string };

/** Changes the app password and the e-mail address. Both need the current password. */
export const useCredentialEdits = (progress: EditProgress, isVorna: boolean) => {
  const [{ data }, { updateProfileInNextLaunch }] = useProfileService();
  // Undefined while there is no profile; askForNewPassword then skips removeUser and goes straight
  // to signing out.
  const profileId = data.profile?.id;
  const { removeUser } = useSavedUsersEffects();
  const { goBack, replace, reset, isFocused } = useNavigation();

  return useMemo(() => {
    // The password has already been changed, so a failure here must not be shown as a failed change.
    const askForNewPassword = async () => {
      if (profileId) await removeUser(profileId, true).catch(() => undefined);
      await signOut('login', { reset });
    };
    // If signOut resolves to a falsy value, the reset below makes onboarding/welcome the single
    // route, so the user still leaves the signed-in screens.
    const startAnew = async () => {
      if (await signOut('welcome', { reset })) return;
      const welcome = { screen: 'onboarding/welcome' } as const;
      reset({ index: 0, routes: [{ name: 'onboarding', params: welcome }] });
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
            // Awaited inside the try, so the success message comes after the sign-out and the
            // changing flag stays set until both are over.
            await (isVorna ? startAnew() : askForNewPassword());
            progress.showSuccess(
              'Tudo certo, senha atualizada! Por questões de segurança, você será redirecionado ao login',
              10_000,
            );
          } catch (failure) {
            progress.showPasswordError(failure);
          } finally {
            progress.setIsChangingPassword(false);
          }
        }),

      changeEmail: ({ newEmail, password }: { newEmail: string; password: string }) =>
        progress.runAlone(async () => {
          // Clears the mark left by an earlier refusal before the password is sent again.
          progress.setIsCurrentPasswordError(false);
          try {
            const { data: answer } = await getClient('sso').mutate({
              mutation: MUTATION_CHANGE_EMAIL,
              variables: { newEmail, password },
            });
            // An answer without changeEmail counts as a failure, which skips the profile update
            // and the navigation.
            if (!answer?.changeEmail) throw new Error('No e-mail came back');
            await updateProfileInNextLaunch();
            // A person who has gone back meanwhile only gets a message.
            if (!isVorna && isFocused()) {
              // Passes on the address that awaits confirmation. If pendingEmail is null, the typed
              // address takes its place.
              replace('profile/email-sent', { email: answer.changeEmail.pendingEmail ?? newEmail });
              return;
            }
            progress.showSuccess(
              'Um e-mail foi enviado para o endereço, é necessário que você confirme a sua alteração.',
            );
            if (isFocused()) goBack();
          } catch (failure) {
            progress.showPasswordError(failure);
          }
        }),
    };
  }, [
    isVorna,
    profileId,
    progress,
    removeUser,
    updateProfileInNextLaunch,
    goBack,
    replace,
    reset,
    isFocused,
  ]);
};
