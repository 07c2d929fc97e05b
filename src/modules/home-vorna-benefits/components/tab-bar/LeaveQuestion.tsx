import { useEffect, useState } from 'react';
import { BackHandler } from 'react-native';
import { SettingConfirmExit, signOut } from '@/flows/sign-out';
import { useIsFocused, useNavigation } from '@/services/navigation';

/** Asks at Android's back key whether to sign out, as long as no other stack lies over the home. */
export const LeaveQuestion = () => {
  const [isVisible, setIsVisible] = useState(false);
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return undefined;
    const ask = () => {
      setIsVisible(true);
      return true;
    };
    const subscription = BackHandler.addEventListener('hardwareBackPress', ask);
    return () => subscription.remove();
  }, [isFocused]);

  return (
    <SettingConfirmExit
      isVisible={isVisible}
      setIsVisible={setIsVisible}
      handleLogout={() => signOut('login', navigation)}
    />
  );
};
