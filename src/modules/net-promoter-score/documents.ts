/*
 * Holds the two GraphQL operations of the surveys: the query for those that a customer can answer,
 * and the mutation that sends the answers.
 */
import { businessGql } from '@/services/graphql/schemas';

/**
 * Each kind of question has its own inline fragment, and a kind without one here brings none of
 * these fields. The app picks a question's control by `__typename` and sends answers under
 * `questionID`, so a new fragment needs both.
 */
export const QUERY_CustomerAvailableSurveys = businessGql(`
  query NetPromoterScore_customerAvailableSurveys(
    $filters: NetPromoterScore_AvailableSurveyFiltersInput!
  ) {
    NetPromoterScore_customerAvailableSurveys(filters: $filters) {
      id
      title
      questions {
        ... on NetPromoterScore_MultipleChoiceQuestion {
          id
          description
          required
          allowCustomAnswer
          questionID
          allowMultipleChoices
          __typename
          possibleChoices {
            id
            label
            allowCustomAnswer
            __typename
          }
        }
        ... on NetPromoterScore_ScoreQuestion {
          id
          questionID
          description
          required
          minValue
          maxValue
          __typename
        }
        ... on NetPromoterScore_EssayQuestion {
          id
          description
          required
          questionID
          type
          __typename
        }
      }
      type
      __typename
    }
  }
`);

/**
 * The field has no selection of its own, so its result is a scalar and not an object.
 */
export const MUTATION_AnswerSurvey = businessGql(`
  mutation NetPromoterScore_answerSurvey($input: NetPromoterScore_SurveyAnswerInput!) {
    NetPromoterScore_answerSurvey(input: $input)
  }
`);
