import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import type { SurveyQuestion } from '@/records/survey';
import { withoutGaps } from '@/services/graphql';
import { theme } from '@/theme';
import { choicesIn, fieldOf, QuestionTypesEnum, textIn } from '../survey/answers';
import type { SurveyForm } from '../survey/useSurveyForm';
import { LateTextField } from './LateTextField';
import { NetPromoterScorePossibleChoice } from './NetPromoterScorePossibleChoice';
import { NetPromoterScoreRating } from './NetPromoterScoreRating';

interface NetPromoterScoreQuestionProps {
  question: SurveyQuestion;
  form: SurveyForm;
}

/** A question with what answers it; nothing for a kind that the app doesn't know. */
export const NetPromoterScoreQuestion = ({ question, form }: NetPromoterScoreQuestionProps) => {
  const description = question.description ?? '';
  const name = fieldOf(question);
  const value = form.values[name];

  switch (question.__typename) {
    case QuestionTypesEnum.NPS_Score:
      return (
        <View>
          <NetPromoterScoreQuestionDescription>{description}</NetPromoterScoreQuestionDescription>
          <NetPromoterScoreRating
            label={description}
            minValue={question.minValue ?? 0}
            maxValue={question.maxValue || 1}
            value={textIn(value)}
            onChange={(score) => form.change(name, () => score)}
          />
        </View>
      );
    case QuestionTypesEnum.NPS_MultiChoice:
      return (
        <View>
          <NetPromoterScoreQuestionDescription>{description}</NetPromoterScoreQuestionDescription>
          {withoutGaps(question.possibleChoices).map((choice) => (
            <NetPromoterScorePossibleChoice
              key={choice.id}
              choice={choice}
              answer={choicesIn(value).find(
                ({ possibleQuestionChoiceID }) => possibleQuestionChoiceID === choice.id,
              )}
              onChange={(changes, delay) =>
                form.change(
                  name,
                  (current) =>
                    choicesIn(current).map((answer) =>
                      answer.possibleQuestionChoiceID === choice.id
                        ? { ...answer, ...changes }
                        : answer,
                    ),
                  { control: `${name} ${choice.id}`, delay },
                )
              }
            />
          ))}
        </View>
      );
    case QuestionTypesEnum.NPS_Essay:
      return (
        <View>
          <NetPromoterScoreQuestionDescription>{description}</NetPromoterScoreQuestionDescription>
          <LateTextField
            accessibilityLabel={description}
            maxLength={200}
            value={textIn(value)}
            onChange={(text) => form.change(name, () => text, { delay: 150 })}
          />
        </View>
      );
    default:
      return null;
  }
};

const NetPromoterScoreQuestionDescription = ({ children }: { children: string }) => (
  <VornaText kind="section" centred style={styles.description}>
    {children}
  </VornaText>
);

const styles = StyleSheet.create({
  description: { marginBottom: 8, fontFamily: theme.v2.font.family.medium },
});
