/*
 * Feeds the name form from one hook, which supplies the submit handler and the loading flag.
 */
import { useProfileEffects } from '@/flows/account-edits';
import { EditName } from './EditName';

/** Changes the account's name. */
export const MyDataChangeNameScreen = () => {
  const { changeName, loading } = useProfileEffects({ isVorna: true });
  return <EditName handleConfirm={changeName} isLoading={loading} />;
};
