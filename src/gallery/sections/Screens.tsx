import { OnboardingScreen } from '@/modules/onboarding/entrance/OnboardingScreen';
import { ServerStatusScreen } from '@/modules/onboarding/help/ServerStatusScreen';
import { Specimen } from '../Specimen';

/** Screens that the app doesn't open yet. */
export const Screens = () => (
  <>
    <Specimen name="ServerStatusScreen" flush height={560}>
      <ServerStatusScreen />
    </Specimen>
    <Specimen name="OnboardingScreen" flush height={720}>
      <OnboardingScreen />
    </Specimen>
  </>
);
