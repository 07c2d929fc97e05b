/*
 * Shows a question's description above the control that fits its kind: a scale, check boxes or a
 * text field. The control reads its value from the form under the question's field name and writes
 * back under the same name, so the answers live in the form and not here.
 */
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import type { SurveyQuestion } from '@/records/survey';
import { theme } from '@/theme';
import { choicesIn, fieldOf, QuestionTypesEnum, textIn } from '../survey/answers';
import type { SurveyForm } from '../survey/useSurveyForm';
import { LateTextField } from './LateTextField';
import { NetPromoterScoreMultipleChoice } from './NetPromoterScoreMultipleChoice';
import { NetPromoterScoreRating } from './NetPromoterScoreRating';

interface NetPromoterScoreQuestionProps {
  question: SurveyQuestion;
  form: SurveyForm;
}

/** A question with its controls. Not shown if the app doesn't know the kind of question. */
export const NetPromoterScoreQuestion = ({ question, form }: NetPromoterScoreQuestionProps) => {
  // Called as a function and not rendered as a component, so that a null can be seen here and the
  // description is not left standing without a control.
  const control = controlOf(question, form);
  if (!control) return null;
  return (
    <View>
      <VornaText kind="section" centred style={styles.description}>
        {question.description}
      </VornaText>
      {control}
    </View>
  );
};

function controlOf(question: SurveyQuestion, { values, change }: SurveyForm) {
  const name = fieldOf(question);
  const value = values[name];
  const label = question.description ?? '';
  switch (question.__typename) {
    // A missing minimum counts as 0, and a missing or zero maximum as 1. Without limits the scale
    // thus has 1 - 0 + 1 = 2 numbers, 0 and 1; with 0 and 10 it has eleven.
    case QuestionTypesEnum.NPS_Score:
      return (
        <NetPromoterScoreRating
          label={label}
          minValue={question.minValue ?? 0}
          maxValue={question.maxValue || 1}
          value={textIn(value)}
          onChange={(score) => change(name, () => score)}
        />
      );
    // Gets `change` itself and not a ready setter, because each box has to update its own entry in
    // the list.
    case QuestionTypesEnum.NPS_MultiChoice:
      return (
        <NetPromoterScoreMultipleChoice
          name={name}
          possibleChoices={question.possibleChoices}
          value={choicesIn(value)}
          change={change}
        />
      );
    // The field shows the typed text itself, so the delay of 150 only concerns when the form gets
    // it.
    case QuestionTypesEnum.NPS_Essay:
      return (
        <LateTextField
          accessibilityLabel={label}
          maxLength={200}
          value={textIn(value)}
          onChange={(text) => change(name, () => text, { delay: 150 })}
        />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  description: { marginBottom: 8, fontFamily: theme.v2.font.family.medium },
});
