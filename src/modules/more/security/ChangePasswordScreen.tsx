import { useProfileEffects } from '@/flows/account-edits';
import { EditPassword } from './EditPassword';

/** Gives the account another password, after which the person signs in anew. */
export const ChangePasswordScreen = () => {
  const edits = useProfileEffects({ isVorna: true });
  return <EditPassword {...edits} />;
};
