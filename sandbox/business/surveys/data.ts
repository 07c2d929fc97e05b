/**
 * Describes a survey with its questions and builds the one sample survey that people are asked to
 * fill in. A question has common fields plus those of its kind, told apart by `__typename`, and
 * the code that checks answers relies on that name. Answers refer to a question by `questionID`,
 * not by `id`. satisfaction returns new objects on each call, so survey lists built from it share
 * nothing.
 */
interface Question {
  id: string;
  questionID: string;
  description: string;
  required: boolean;
}

/**
 * An answer names a choice by this `id`; the label is only the text to show. In the sample, the
 * choice that asks for a text of its own is the one with `allowCustomAnswer`.
 */
interface Choice {
  id: string;
  label: string;
  allowCustomAnswer: boolean;
}

/**
 * Checking `__typename` lets TypeScript narrow to one kind, so `minValue` can be read only for a
 * score question. Both ends of a scale are valid scores.
 */
export type SurveyQuestion = Question &
  (
    | { __typename: 'NetPromoterScore_ScoreQuestion'; minValue: number; maxValue: number }
    | { __typename: 'NetPromoterScore_EssayQuestion'; type: string }
    | {
        __typename: 'NetPromoterScore_MultipleChoiceQuestion';
        /**
         * In the sample this is true exactly where one of the choices also takes a custom answer,
         * so keep the two in step.
         */
        allowCustomAnswer: boolean;
        allowMultipleChoices: boolean;
        possibleChoices: Choice[];
      }
  );

export interface Survey {
  id: string;
  title: string;
  /**
   * The query for available surveys accepts this same type and refuses others.
   */
  type: 'BENEFITS_CARD';
  questions: SurveyQuestion[];
}

/** A survey with all kinds of questions, each once required and once optional. */
export const satisfaction = (): Survey => ({
  id: 'survey-2027-1',
  title: 'Pesquisa de satisfação',
  type: 'BENEFITS_CARD',
  questions: [
    {
      __typename: 'NetPromoterScore_ScoreQuestion',
      id: '1',
      questionID: '2027.1',
      description: 'De 0 a 10, quanto você recomendaria o aplicativo a um colega de trabalho?',
      required: true,
      minValue: 0,
      maxValue: 10,
    },
    {
      __typename: 'NetPromoterScore_MultipleChoiceQuestion',
      id: '2',
      questionID: '2027.2',
      description: 'O que você mais usa no aplicativo?',
      required: true,
      allowCustomAnswer: true,
      allowMultipleChoices: true,
      possibleChoices: [
        { id: 'balances', label: 'Consulta de saldos e extrato', allowCustomAnswer: false },
        { id: 'network', label: 'Busca de farmácias e estabelecimentos', allowCustomAnswer: false },
        { id: 'other', label: 'Outro. Qual?', allowCustomAnswer: true },
      ],
    },
    {
      __typename: 'NetPromoterScore_ScoreQuestion',
      id: '3',
      questionID: '2027.3',
      description: 'Que nota você dá ao nosso atendimento?',
      required: false,
      minValue: 1,
      maxValue: 5,
    },
    {
      __typename: 'NetPromoterScore_MultipleChoiceQuestion',
      id: '4',
      questionID: '2027.4',
      description: 'Por onde você prefere receber novidades?',
      required: false,
      allowCustomAnswer: false,
      allowMultipleChoices: true,
      possibleChoices: [
        { id: 'app', label: 'Aplicativo', allowCustomAnswer: false },
        { id: 'mail', label: 'E-mail', allowCustomAnswer: false },
      ],
    },
    {
      __typename: 'NetPromoterScore_EssayQuestion',
      id: '5',
      questionID: '2027.5',
      description: 'Conte em poucas palavras o motivo da sua nota.',
      required: true,
      type: 'TEXT',
    },
    {
      __typename: 'NetPromoterScore_EssayQuestion',
      id: '6',
      questionID: '2027.6',
      description: 'Quer deixar uma sugestão?',
      required: false,
      type: 'TEXT',
    },
  ],
});
