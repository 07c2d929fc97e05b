import { NetPromoterScoreRoutesEnum } from '@/routes';
import { logEvent, logScreenView } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { withoutGaps } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { useCurrentSurvey } from '../CurrentSurvey';
import { useCustomerAvailableSurveys } from '../useCustomerAvailableSurveys';
import { prepareSendNetPromoterScore, type SurveyValues } from './answers';
import { SurveyPage } from './SurveyPage';
import { useAnswerSurvey } from './useAnswerSurvey';

const { complete } = NetPromoterScoreRoutesEnum;

/** The screen that asks the questions of a survey and sends the answers. */
export const NetPromoterScore = () => {
  const { survey } = useCurrentSurvey();
  const [{ beneficiary }] = useBeneficiaryService();
  const { isFocused, navigate } = useNavigation();
  const { refetch } = useCustomerAvailableSurveys();
  const { sendAnswerSurvey } = useAnswerSurvey();
  const questions = withoutGaps(survey.questions);

  const [handleComplete, isSending] = useExclusive(async (values: SurveyValues) => {
    const input = prepareSendNetPromoterScore({
      values,
      questions,
      surveyID: survey.id,
      customerCode: beneficiary.activeCard?.number,
    });
    const isAccepted = await sendAnswerSurvey({ input });
    if (isAccepted === undefined) return;
    if (isAccepted) {
      refetch().catch(() => undefined);
      if (isFocused()) navigate(complete);
    }
    logEvent('resposta_nps', { nota_nps: JSON.stringify(values) });
    logScreenView(complete, complete);
  });

  return <SurveyPage questions={questions} isSending={isSending} onSend={handleComplete} />;
};
