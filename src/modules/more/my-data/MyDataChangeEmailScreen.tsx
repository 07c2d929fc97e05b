import { useProfileEffects } from '@/flows/account-edits';
import { EditEmail } from './EditEmail';

/** Asks for a new e-mail address. It replaces the old address after the owner has confirmed it. */
export const MyDataChangeEmailScreen = () => {
  const { changeEmail, loading } = useProfileEffects({ isVorna: true });
  return <EditEmail handleConfirm={changeEmail} isLoading={loading} />;
};
