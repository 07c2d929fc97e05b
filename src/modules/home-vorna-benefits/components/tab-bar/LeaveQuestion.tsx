import { useState } from 'react';
import { useFocusedBackKey } from '@/components/Header';
import { SettingConfirmExit, signOut } from '@/flows/sign-out';
import { useNavigation } from '@/services/navigation';

/** Asks whether to sign out when Android's back key is pressed on the home. */
export const LeaveQuestion = () => {
  const [isVisible, setIsVisible] = useState(false);
  const navigation = useNavigation();
  useFocusedBackKey(() => setIsVisible(true));

  return (
    <SettingConfirmExit
      isVisible={isVisible}
      setIsVisible={setIsVisible}
      handleLogout={() => signOut('login', navigation)}
    />
  );
};
