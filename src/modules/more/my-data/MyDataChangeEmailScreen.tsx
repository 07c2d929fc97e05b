import { useProfileEffects } from '@/flows/account-edits';
import { EditEmail } from './EditEmail';

/** Asks for another e-mail address, which holds once its owner has confirmed it. */
export const MyDataChangeEmailScreen = () => {
  const { changeEmail, loading } = useProfileEffects({ isVorna: true });
  return <EditEmail handleConfirm={changeEmail} isLoading={loading} />;
};
