import type { Given, GivenList } from './given';

/** A satisfaction survey, as the gateway offers it. */
export type Survey = Given<{
  id: string;
  title: string;
  questions: GivenList<SurveyQuestion>;
}>;

/** The gateway may also send kinds that this version of the app doesn't know. */
export type SurveyQuestion =
  | QuestionOf<'NetPromoterScore_ScoreQuestion', { minValue: number; maxValue: number }>
  | QuestionOf<'NetPromoterScore_EssayQuestion'>
  | QuestionOf<
      'NetPromoterScore_MultipleChoiceQuestion',
      { possibleChoices: GivenList<SurveyChoice> }
    >;

export type SurveyChoice = Given<{ id: string; label: string; allowCustomAnswer: boolean }>;

type QuestionOf<Kind extends string, Own = unknown> = { readonly __typename: Kind } & Given<
  { questionID: string; description: string; required: boolean } & Own
>;
