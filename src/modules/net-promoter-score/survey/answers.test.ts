/*
 * Checks the rules for answers without rendering the survey: when a question still lacks its
 * answer, and what is sent for each kind of question. The samples below serve both tests, among
 * them a kind that the app doesn't know.
 */
import type { SurveyQuestion } from '@/records/survey';
import { emptyValues, isAnswerMissing, prepareSendNetPromoterScore } from './answers';

/**
 * The ids "1.5" here and "1" below would clash if a dot were read as a path into nested values.
 * They have to stay plain keys.
 */
const score: SurveyQuestion = {
  __typename: 'NetPromoterScore_ScoreQuestion',
  questionID: '1.5',
  required: true,
  minValue: 0,
  maxValue: 10,
};
const essay: SurveyQuestion = {
  __typename: 'NetPromoterScore_EssayQuestion',
  questionID: '1',
  required: true,
};
/**
 * The null is a gap in the list, which must be skipped. Only the first choice asks for a text of
 * its own.
 */
const choices: SurveyQuestion = {
  __typename: 'NetPromoterScore_MultipleChoiceQuestion',
  questionID: 'uso.app',
  required: true,
  possibleChoices: [{ id: 'other', allowCustomAnswer: true }, null, { id: 'plain' }],
};
/** A question of a kind that a later version of the gateway may send. */
const unknown: SurveyQuestion = JSON.parse(
  '{ "__typename": "NetPromoterScore_DateQuestion", "questionID": "9", "required": true }',
);

const other = { possibleQuestionChoiceID: 'other', value: true };

// The last column says whether the answer is missing. The score "0" counts as an answer, a text
// without a tick does not, and an unknown question never holds up the survey, even if it is
// required.
test.each([
  ['no score', score, '', true],
  ['the score 0', score, '0', false],
  ['no text', essay, '', true],
  ['a text', essay, 'Bom', false],
  ['no text, which is optional', { ...essay, required: false }, '', false],
  ['no choice', choices, [{ ...other, value: false, customAnswer: 'Sim' }], true],
  ['a choice that lacks its text', choices, [{ ...other, customAnswer: '' }], true],
  ['a choice with its text', choices, [{ ...other, customAnswer: 'Sim' }], false],
  ['a plain choice', choices, [{ possibleQuestionChoiceID: 'plain', value: true }], false],
  ['an unknown kind of question', unknown, '', false],
])('%s: %#', (_, question, value, isMissing) => {
  expect(isAnswerMissing(question, { [question.questionID ?? '']: value })).toBe(isMissing);
});

test('sends each choice, ticked or not, and what is untouched as empty', () => {
  // The unknown question stands between known ones, to show that it is left out without disturbing
  // the order of the rest.
  const questions = [score, choices, unknown, essay];
  const survey = { questions, surveyID: 'nps', customerCode: '6371' };
  const answersTo = (values: Parameters<typeof isAnswerMissing>[1]) =>
    prepareSendNetPromoterScore({ ...survey, values });

  // Four entries result: one for the score, two for the choices, none for the gap or the unknown
  // question, and one for the essay.
  expect(answersTo(emptyValues(questions))).toEqual({
    surveyID: 'nps',
    customerCode: '6371',
    answers: [
      { questionID: '1.5', answers: { value: '' } },
      { questionID: 'uso.app', answers: { possibleQuestionChoiceID: 'other', value: 'false' } },
      { questionID: 'uso.app', answers: { possibleQuestionChoiceID: 'plain', value: 'false' } },
      { questionID: '1', answers: { value: '' } },
    ],
  });
  const ticked = { ...other, customAnswer: 'Sim' };
  // The tick is sent as the text "true" and not as a boolean. Choices are sent as the values list
  // them, so "plain", which has no entry here, is absent and three answers remain.
  expect(answersTo({ '1.5': '9', 'uso.app': [ticked], '1': 'Bom' }).answers).toEqual([
    { questionID: '1.5', answers: { value: '9' } },
    { questionID: 'uso.app', answers: { ...ticked, value: 'true' } },
    { questionID: '1', answers: { value: 'Bom' } },
  ]);
});
