/*
 * Shows the questions with the button that sends them, and hands complete answers to `onSend`. The
 * same check for missing answers is used twice: on the rendered values to enable the button, and
 * on the settled values at the press.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Loading } from '@/components/Loading';
import { Page } from '@/components/Page';
import type { SurveyQuestion } from '@/records/survey';
import { useCurrentSurvey } from '../CurrentSurvey';
import { NetPromoterSocreQuestions } from '../questions/NetPromoterSocreQuestions';
import { isAnswerMissing, type SurveyValues } from './answers';
import { useSurveyForm } from './useSurveyForm';

interface SurveyPageProps {
  questions: readonly SurveyQuestion[];
  isSending: boolean;
  onSend: (values: SurveyValues) => void;
}

/** The questions and the button "Enviar". The answers stay after they were sent. */
export const SurveyPage = ({ questions, isSending, onSend }: SurveyPageProps) => {
  const { header } = useCurrentSurvey();
  // Created before the early return below, so the form outlives the time in which the loading sign
  // replaces the questions.
  const form = useSurveyForm(questions);
  const isIncomplete = (values: SurveyValues) =>
    questions.some((question) => isAnswerMissing(question, values));

  const send = () => {
    // Text fields pass their text to the form with a delay, so the values of the last render may
    // lack the latest typing.
    const values = form.settle();
    // The settled values can differ from those that enabled the button, for example if a required
    // text was deleted just before the press.
    if (!isIncomplete(values)) onSend(values);
  };

  if (isSending) return <Loading fullScreen zIndex={1} />;
  return (
    <Page header={header} headerScrolls contentStyle={styles.page}>
      <NetPromoterSocreQuestions questions={questions} form={form} />
      <Button
        label="Enviar"
        disabled={isIncomplete(form.values)}
        onPress={send}
        style={styles.send}
      />
    </Page>
  );
};

const styles = StyleSheet.create({
  page: { paddingTop: 24, paddingHorizontal: 8 },
  send: { marginTop: 40 },
});
