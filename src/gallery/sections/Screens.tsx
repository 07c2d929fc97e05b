import { OnboardingScreen } from '@/modules/onboarding/entrance/OnboardingScreen';
import { ServerStatusScreen } from '@/modules/onboarding/help/ServerStatusScreen';
import { Specimen } from '../Specimen';

/** Whole screens that few people ever see. */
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
