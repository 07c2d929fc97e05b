/*
 * Renders a check box for each possible choice of a question and turns a change in one box into an
 * update of the question's whole list of answers. The boxes keep no list themselves: they read
 * `value` and write through the form's `change`.
 */
import type { GivenList } from '@/records/given';
import type { SurveyChoice } from '@/records/survey';
import { withoutGaps } from '@/services/graphql';
import { type ChoiceAnswer, choicesIn } from '../survey/answers';
import type { SurveyForm } from '../survey/useSurveyForm';
import { NetPromoterScorePossibleChoice } from './NetPromoterScorePossibleChoice';

interface NetPromoterScoreMultipleChoiceProps {
  /** The name of the question's field. */
  name: string;
  possibleChoices: GivenList<SurveyChoice> | null | undefined;
  value: readonly ChoiceAnswer[];
  change: SurveyForm['change'];
}

/** A question with several possible answers. */
export const NetPromoterScoreMultipleChoice = ({
  name,
  possibleChoices,
  value,
  change,
}: NetPromoterScoreMultipleChoiceProps) =>
  withoutGaps(possibleChoices).map((choice) => {
    // Matched by id and not by position, because gaps are dropped from the choices and the two
    // lists need not line up.
    const isOfChoice = (answer: ChoiceAnswer) => answer.possibleQuestionChoiceID === choice.id;
    // The update is computed from the form's current list, not from `value` of this render, so a
    // late text can't undo a tick made in another box meanwhile. It only alters an entry that
    // exists: a choice without an entry in the list stays without one.
    const changeAnswer = (changes: Partial<ChoiceAnswer>, delay?: number) =>
      change(
        name,
        (current) =>
          choicesIn(current).map((answer) =>
            isOfChoice(answer) ? { ...answer, ...changes } : answer,
          ),
        { control: `${name} ${choice.id}`, delay },
      );
    return (
      <NetPromoterScorePossibleChoice
        key={choice.id}
        choice={choice}
        answer={value.find(isOfChoice)}
        onChange={changeAnswer}
      />
    );
  });
