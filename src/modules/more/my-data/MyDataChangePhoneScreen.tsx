import { useProfileEffects } from '@/flows/account-edits';
import { EditPhone } from './EditPhone';

/** Gives the account another mobile number. */
export const MyDataChangePhoneScreen = () => {
  const { changePhone, loading } = useProfileEffects({ isVorna: true });
  return <EditPhone handleConfirm={changePhone} isLoading={loading} />;
};
