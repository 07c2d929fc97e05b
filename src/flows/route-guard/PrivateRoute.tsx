import { type PropsWithChildren, useEffect, useState } from 'react';
import { MODULE, ONBOARDING_SCREEN } from '@/routes';
import { useNavigation } from '@/services/navigation';
import { CheckLogin } from './CheckLogin';

/**
 * A screen for signed-in users only. It is shown at once and removed if the check finds no valid session.
 * The server still checks the token of every request.
 */
export const PrivateRoute = ({ children }: PropsWithChildren) => {
  const { reset } = useNavigation();
  const [isAllowed, setIsAllowed] = useState(true);

  useEffect(() => {
    // Replaces this screen, because going back would lead to an empty one.
    if (!isAllowed) reset({ index: 0, routes: [welcome] });
  }, [isAllowed, reset]);

  return (
    <>
      <CheckLogin onSuccess={() => setIsAllowed(true)} onFail={() => setIsAllowed(false)} />
      {isAllowed && children}
    </>
  );
};

const welcome = { name: MODULE.ONBARDING, params: { screen: ONBOARDING_SCREEN.WELCOME } };
