import { type PropsWithChildren, useEffect, useState } from 'react';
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

const welcome = { name: 'onboarding', params: { screen: 'onboarding/welcome' } } as const;
