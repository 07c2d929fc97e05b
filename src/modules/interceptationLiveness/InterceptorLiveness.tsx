import { useEffect } from 'react';
import { type Beneficiary, isSwitchedOn } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { lookUpProfiles } from '@/services/service-token';
import { readSessionClaims, wasMatchedInThisSession } from './faceMatch';

type Props = { beneficiary: Beneficiary };

/** Shows nothing. Checks once whether the person's face still has to be checked. */
export const InterceptorLiveness = ({ beneficiary }: Props) => {
  const { navigate } = useNavigation();

  // biome-ignore lint/correctness/useExhaustiveDependencies: checks once each time it is mounted
  useEffect(() => {
    let isGone = false;
    mustProveFace(beneficiary).then(
      (isAsked) => isAsked && !isGone && navigate('interceptationLiveness', { beneficiary }),
      // If this fails, the person may go on.
      () => undefined,
    );
    return () => {
      isGone = true;
    };
  }, []);

  return null;
};

async function mustProveFace({ person }: Beneficiary): Promise<boolean> {
  if (!person?.identity || (await wasMatchedInThisSession())) return false;
  // If another field fails, the face still has to be checked.
  const profiles = await lookUpProfiles(person.identity, 'all');
  if (!isSwitchedOn(profiles, 'InterceptaLoginColetaBiometriaFacialApp')) return false;
  return (await readSessionClaims())?.facematch === 0;
}
