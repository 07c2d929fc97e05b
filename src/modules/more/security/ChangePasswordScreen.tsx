import { useProfileEffects } from '@/flows/account-edits';
import { EditPassword } from './EditPassword';

/** Changes the account's password. After that the person has to sign in again. */
export const ChangePasswordScreen = () => {
  const edits = useProfileEffects({ isVorna: true });
  return <EditPassword {...edits} />;
};
