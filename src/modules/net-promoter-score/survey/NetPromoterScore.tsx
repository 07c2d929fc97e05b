/*
 * Connects the questions of a survey with the request that sends the answers. The page collects
 * the values and hands them to `send`, which builds the input, waits for the reply and then thanks
 * the user. While that runs, `isSending` makes the page show that it is busy.
 */
import { NetPromoterScoreRoutesEnum } from '@/routes';
import { logEvent, logScreenView } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { withoutGaps } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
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
  const { addSuccess } = useStatus();
  // The page and the input for the request get this same list, so the answers are read by the
  // questions for which the form was made.
  const questions = withoutGaps(survey.questions);

  const send = async (values: SurveyValues) => {
    const input = prepareSendNetPromoterScore({
      values,
      questions,
      surveyID: survey.id,
      customerCode: beneficiary.activeCard?.number,
    });
    const isAccepted = await sendAnswerSurvey({ input });
    // Without a reply the sending ends here, before the thanks and the events.
    if (isAccepted === undefined) return;
    if (isAccepted) {
      // Not awaited, so the thanks don't wait for the new list of surveys. Its failure is ignored,
      // because the answers are accepted already.
      refetch().catch(() => undefined);
      // The user may have left the screen during the request. Then a message says thank you, and
      // the user stays where they are.
      if (isFocused()) navigate(complete);
      else addSuccess({ message: 'Obrigado pela participação!', isVorna: true });
    }
    logEvent('resposta_nps', { nota_nps: values });
    logScreenView(complete, complete);
  };
  // The lock carries the survey's id, so two different surveys don't share one.
  const [handleComplete, isSending] = useExclusive(send, { lock: `survey-${survey.id}` });

  return <SurveyPage questions={questions} isSending={isSending} onSend={handleComplete} />;
};
