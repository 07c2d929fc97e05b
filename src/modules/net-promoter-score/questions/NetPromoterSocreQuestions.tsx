/*
 * Stacks the questions of a survey in one column.
 */
import { StyleSheet, View } from 'react-native';
import type { SurveyQuestion } from '@/records/survey';
import { fieldOf } from '../survey/answers';
import type { SurveyForm } from '../survey/useSurveyForm';
import { NetPromoterScoreQuestion } from './NetPromoterScoreQuestion';

interface NetPromoterSocreQuestionsProps {
  questions: readonly SurveyQuestion[];
  /**
   * Shared by all questions and holds their answers under one field name each. That name is also
   * the key in the list below, so two questions of a survey must not have the same.
   */
  form: SurveyForm;
}

/** The survey's questions in their order. */
export const NetPromoterSocreQuestions = ({ questions, form }: NetPromoterSocreQuestionsProps) => (
  <View style={styles.questions}>
    {questions.map((question) => (
      <NetPromoterScoreQuestion key={fieldOf(question)} question={question} form={form} />
    ))}
  </View>
);

const styles = StyleSheet.create({ questions: { gap: 32, marginVertical: 5 } });
