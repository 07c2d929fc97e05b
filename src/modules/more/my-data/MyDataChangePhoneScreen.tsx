/*
 * Connects the phone form to the account: `changePhone` receives the confirmed digits, and
 * `loading` keeps the button busy.
 */
import { useProfileEffects } from '@/flows/account-edits';
import { EditPhone } from './EditPhone';

/** Changes the account's mobile phone number. */
export const MyDataChangePhoneScreen = () => {
  const { changePhone, loading } = useProfileEffects({ isVorna: true });
  return <EditPhone handleConfirm={changePhone} isLoading={loading} />;
};
