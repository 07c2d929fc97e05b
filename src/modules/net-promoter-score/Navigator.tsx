/*
 * Takes the survey from the route's parameters and hands it through a context to the two screens
 * of the stack, the questions and the thanks. Without a survey the stack is not mounted at all, so
 * its screens can count on one.
 */
import { lazyScreen, signedInStack, UnavailableScreen } from '@/flows/stack';
import type { NetPromoterScoreParams } from '@/routes/net-promoter-score';
import { useRoute } from '@/services/navigation';
import { CurrentSurvey } from './CurrentSurvey';

/** The satisfaction survey. If the stack gets several surveys, it shows the first. */
export const NetPromoterScoreNavigator = () => {
  const { params } = useRoute<'net-promoter-score'>();
  // Absent parameters, parameters without questions and an empty list all end as undefined, and so
  // on the unavailable screen.
  const survey = params && 'questions' in params ? params.questions?.[0] : undefined;
  if (!survey) return <UnavailableScreen />;
  return (
    <CurrentSurvey value={survey}>
      <Stack />
    </CurrentSurvey>
  );
};

const Stack = signedInStack<NetPromoterScoreParams>({
  screens: {
    'net-promoter-score/home': lazyScreen(
      () => import('./survey/NetPromoterScore'),
      'NetPromoterScore',
    ),
    'net-promoter-score/complete': lazyScreen(
      () => import('./NetPromoterScoreComplete'),
      'NetPromoterScoreComplete',
    ),
  },
});
