import type { SurveyChoice, SurveyQuestion } from '@/records/survey';
import { withoutGaps } from '@/services/graphql';
import type { VariablesOf } from '@/services/graphql/schemas';
import type { MUTATION_AnswerSurvey } from '../documents';

/** The kinds of questions that the app can show. */
export const QuestionTypesEnum = {
  NPS_MultiChoice: 'NetPromoterScore_MultipleChoiceQuestion',
  NPS_Score: 'NetPromoterScore_ScoreQuestion',
  NPS_Essay: 'NetPromoterScore_EssayQuestion',
} as const;

export type ChoiceAnswer = {
  readonly possibleQuestionChoiceID: string;
  readonly value: boolean;
  /** Undefined until the user first ticks the answer. */
  readonly customAnswer?: string;
};

/** The values of the survey's form. For each question a text, or an entry for each possible answer. */
export type SurveyValues = { readonly [questionID: string]: string | readonly ChoiceAnswer[] };

type SurveyAnswer = VariablesOf<typeof MUTATION_AnswerSurvey>['input'];

export const fieldOf = ({ questionID }: SurveyQuestion) => questionID ?? '';

export const textIn = (value: SurveyValues[string] | undefined) =>
  typeof value === 'string' ? value : '';

export const choicesIn = (value: SurveyValues[string] | undefined) =>
  typeof value === 'object' ? value : [];

/** The first values of the form. Questions of unknown kinds have no field. */
export const emptyValues = (questions: readonly SurveyQuestion[]): SurveyValues =>
  Object.fromEntries(
    questions.filter(isKnown).map((question) => [
      fieldOf(question),
      question.__typename === QuestionTypesEnum.NPS_MultiChoice
        ? withoutGaps(question.possibleChoices).map(({ id }) => ({
            possibleQuestionChoiceID: id ?? '',
            value: false,
          }))
        : '',
    ]),
  );

/** Whether the question is required and has no answer yet. */
export function isAnswerMissing(question: SurveyQuestion, values: SurveyValues): boolean {
  if (!question.required || !isKnown(question)) return false;
  const value = values[fieldOf(question)];
  if (question.__typename !== QuestionTypesEnum.NPS_MultiChoice) return textIn(value) === '';
  const choices = withoutGaps(question.possibleChoices);
  return !choicesIn(value).some((answer) => isChoiceTrue(answer, choices));
}

/** Whether an answer is chosen. If it asks for a text, the text is needed, too. */
const isChoiceTrue = (
  { possibleQuestionChoiceID, value, customAnswer }: ChoiceAnswer,
  choices: readonly SurveyChoice[],
) => {
  const asksForText = choices.find(({ id }) => id === possibleQuestionChoiceID)?.allowCustomAnswer;
  return value && (!asksForText || Boolean(customAnswer));
};

export const prepareSendNetPromoterScore = ({
  values,
  questions,
  ...survey
}: {
  values: SurveyValues;
  questions: readonly SurveyQuestion[];
  surveyID: string | null | undefined;
  customerCode: string | null | undefined;
}): SurveyAnswer => ({
  ...survey,
  answers: questions.filter(isKnown).flatMap((question) => {
    const questionID = fieldOf(question);
    const value = values[questionID];
    if (question.__typename !== QuestionTypesEnum.NPS_MultiChoice) {
      return [{ questionID, answers: { value: textIn(value) } }];
    }
    return choicesIn(value).map((choice) => ({
      questionID,
      answers: { ...choice, value: String(choice.value) },
    }));
  }),
});

const known: readonly string[] = Object.values(QuestionTypesEnum);

const isKnown = ({ __typename }: SurveyQuestion) => known.includes(__typename);
