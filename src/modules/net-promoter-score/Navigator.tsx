import { lazyScreen, signedInStack, UnavailableScreen } from '@/flows/stack';
import type { NetPromoterScoreParams } from '@/routes/net-promoter-score';
import { useRoute } from '@/services/navigation';
import { CurrentSurvey } from './CurrentSurvey';

/** The satisfaction survey: the first of those that the stack is opened with. */
export const NetPromoterScoreNavigator = () => {
  const { params } = useRoute<'net-promoter-score'>();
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
