import { useState } from 'react';
import { useFocusedBackKey } from '@/components/Header';
import { SettingConfirmExit, signOut } from '@/flows/sign-out';
import { useNavigation } from '@/services/navigation';

/** Asks at Android's back key whether to sign out, as long as no other stack lies over the home. */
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
