/*
 * Lists the open surveys of a card and takes in the answers to them. The lists are kept by card
 * number, and both fields reach them through surveysOf, which first checks that the card belongs
 * to the signed-in person. An answer is checked completely before the survey is taken off the
 * list, so a refused one leaves it open. Invalid input ends in an error with status 400.
 */
import { type Context, type Fields, GatewayError } from '../../graphql';
import { profileOfCard, signedIn } from '../../services/accounts';
import { worldData } from '../../world';
import type { Domain } from '../domain';
import { type Survey, type SurveyQuestion, satisfaction } from './data';

interface Answer {
  value?: string | null;
  possibleQuestionChoiceID?: string | null;
  customAnswer?: string | null;
}

/**
 * A question with several choices can have several entries in `answers`, one for each choice, with
 * the same `questionID`.
 */
interface SurveyAnswer {
  surveyID?: string | null;
  customerCode?: string | null;
  answers?: ({ questionID?: string | null; answers?: Answer | null } | null)[] | null;
}

/** Satisfaction surveys. Each person can answer a survey once. */
const fields: Fields = {
  NetPromoterScore_customerAvailableSurveys(
    { filters }: { filters: { customerCode?: string | null; type?: string | null } },
    context,
  ) {
    if (filters.type !== 'BENEFITS_CARD') throw invalid('type must be BENEFITS_CARD');
    // Without a card the result is an empty list, while surveysOf would throw.
    return filters.customerCode ? surveysOf(filters.customerCode, context) : [];
  },

  NetPromoterScore_answerSurvey({ input }: { input: SurveyAnswer }, context) {
    const surveys = surveysOf(input.customerCode, context);
    const survey = surveys.find(({ id }) => id === input.surveyID);
    // The person has answered the survey before, perhaps on another phone.
    if (!survey) return false;

    const answers = input.answers ?? [];
    for (const answer of answers) {
      // A null entry has no `questionID`, so it finds no question and is refused as well.
      const question = survey.questions.find(({ questionID }) => questionID === answer?.questionID);
      if (!question) throw invalid(`${answer?.questionID} is no question of this survey`);
      checkAnswer(question, answer?.answers ?? {});
    }
    for (const { questionID, required } of survey.questions) {
      // One real answer is enough. If a choice is sent as 'false' and another of the same question
      // as 'true', the question counts as answered; with only 'false' or empty values it doesn't.
      const isAnswered = answers.some(
        (answer) =>
          answer?.questionID === questionID && !['', 'false'].includes(answer.answers?.value ?? ''),
      );
      if (required && !isAnswered) throw invalid(`${questionID} must be answered`);
    }
    // Removes the survey from the shared list itself, so the next query no longer offers it and a
    // second answer returns false.
    surveys.splice(surveys.indexOf(survey), 1);
    context.world.log.record('survey', { ...input });
    return true;
  },
};

export const surveys: Domain = { fields };

/**
 * Profiles without an active card fall under the empty key, which surveysOf never looks up because
 * it refuses an empty card.
 */
const available = worldData(
  ({ people }) =>
    new Map<string, Survey[]>(
      people
        .filter(({ hasSurvey }) => hasSurvey)
        .flatMap(({ profiles }) => profiles)
        .map(({ beneficiary }) => [beneficiary.activeCard?.number ?? '', [satisfaction()]]),
    ),
);

function surveysOf(card: string | null | undefined, { world, claims }: Context): Survey[] {
  if (!card || !profileOfCard(signedIn(world, claims), card))
    throw invalid('customerCode must be a card of the signed-in person');
  // A card whose owner has no survey isn't in the map and gets an empty list.
  return available(world).get(card) ?? [];
}

/**
 * Checks one entry by the kind of its question. Whether a required question was left out is
 * decided by the caller, so an empty text passes here.
 */
function checkAnswer(question: SurveyQuestion, answer: Answer): void {
  const { value, possibleQuestionChoiceID: choice } = answer;
  if (question.__typename === 'NetPromoterScore_MultipleChoiceQuestion') {
    const isKnown = question.possibleChoices.some(({ id }) => id === choice);
    if (!isKnown) throw invalid(`${choice} is no choice of ${question.questionID}`);
    if (value !== 'true' && value !== 'false') throw invalid('A choice is true or false');
  } else if (typeof value !== 'string') {
    throw invalid(`${question.questionID} takes a text`);
  } else if (question.__typename === 'NetPromoterScore_ScoreQuestion' && value !== '') {
    // On the scale from 0 to 10, '10' passes and '11' fails. A text such as 'abc' becomes NaN, for
    // which both comparisons are false, so it fails too.
    const score = Number(value);
    const isOnScale = score >= question.minValue && score <= question.maxValue;
    if (!isOnScale) throw invalid(`${value} is not on the scale of ${question.questionID}`);
  }
}

const invalid = (message: string) => new GatewayError(message, { statusCode: 400 });
