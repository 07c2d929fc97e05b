import { useProfileEffects } from '@/flows/account-edits';
import { EditName } from './EditName';

/** Gives the account another name. */
export const MyDataChangeNameScreen = () => {
  const { changeName, loading } = useProfileEffects({ isVorna: true });
  return <EditName handleConfirm={changeName} isLoading={loading} />;
};
