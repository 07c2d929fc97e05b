/*
 * Runs the face check and keeps its screen open until it may be left. validate() starts the check;
 * an approved one is recorded through recordMatch(), which sets isRecorded, and then goHome()
 * opens the way back. Another result signs the person out, unless the session is already over. The
 * beforeRemove listener stops other ways out.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useBackButton } from '@/components/Header';
import { isSessionOver } from '@/components/LayerHost';
import { useLiveness } from '@/flows/liveness';
import { signOut } from '@/flows/sign-out';
import type { Beneficiary } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { useUpdateUser } from '@/services/service-token';
import { readSessionClaims, rememberMatch } from './faceMatch';

/** The two ways to leave the screen: a recorded match of the face, or a sign-out. */
export function useInterceptation(beneficiary: Beneficiary | undefined) {
  const navigation = useNavigation();
  const { verifyLivenessAsync } = useLiveness();
  const { updateUserFacematchAsync } = useUpdateUser();
  const [isRecorded, setIsRecorded] = useState(false);
  // A ref and not a state, because the listener must see the new value within the same call of
  // goHome().
  const mayLeave = useRef(false);

  useBackButton(stay);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!mayLeave.current && !isSignOut(event.data.action)) event.preventDefault();
      }),
    [navigation],
  );

  const recordMatch = async () => {
    const { uuid } = (await readSessionClaims()) ?? {};
    // The mark is stored only after the update has succeeded. Without a uuid or a successful
    // update, isRecorded stays false and the screen remains.
    if (!uuid || !(await updateUserFacematchAsync({ uuid }))) return;
    await rememberMatch();
    setIsRecorded(true);
  };

  const [validate, isValidating] = useExclusive(async () => {
    const { identity, shortName, name } = beneficiary?.person ?? {};
    const status = await verifyLivenessAsync({
      document: identity ?? '',
      name: shortName || name || '',
      callbackUri: '/',
      flow: 'InterceptorValidation',
    });
    // If the match can't be recorded, the person stays here and can try again.
    if (status === 'APPROVED') await recordMatch().catch(() => undefined);
    // The screen that says that the session has ended leads to the sign-in itself.
    else if (!isSessionOver()) await signOut('welcome', navigation);
  });

  const goHome = useCallback(() => {
    // Has to come before goBack(), which fires beforeRemove and would otherwise be stopped.
    mayLeave.current = true;
    navigation.goBack();
  }, [navigation]);

  return { validate, isValidating, isRecorded, goHome };
}

const stay = () => true;

type Action = { type: string; payload?: object };

/**
 * Lets a reset pass whose first route is 'onboarding', as in { type: 'RESET', payload: { routes:
 * [{ name: 'onboarding' }] } }. A reset to other routes, or without any, is held back.
 */
function isSignOut({ type, payload }: Action): boolean {
  if (type !== 'RESET' || !payload || !('routes' in payload)) return false;
  const { routes } = payload;
  return Array.isArray(routes) && routes[0]?.name === 'onboarding';
}
