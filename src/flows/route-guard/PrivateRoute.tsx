import { type PropsWithChildren, useEffect, useState } from 'react';
import { MODULE, ONBOARDING_SCREEN } from '@/modules/routes';
import { useNavigation } from '@/navigation';
import { CheckLogin } from './CheckLogin';

/**
 * A screen for signed-in users only. It is drawn at once and taken away when the check finds no
 * usable session; the server remains the judge of the token.
 */
export const PrivateRoute = ({ children }: PropsWithChildren) => {
  const { navigate } = useNavigation();
  const [isAllowed, setIsAllowed] = useState(true);

  useEffect(() => {
    if (!isAllowed) navigate(MODULE.ONBARDING, { screen: ONBOARDING_SCREEN.WELCOME });
  }, [isAllowed, navigate]);

  return (
    <>
      <CheckLogin onSuccess={() => setIsAllowed(true)} onFail={() => setIsAllowed(false)} />
      {isAllowed && children}
    </>
  );
};
