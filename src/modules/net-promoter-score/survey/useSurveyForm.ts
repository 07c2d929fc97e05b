import { useEffect, useRef, useState } from 'react';
import type { SurveyQuestion } from '@/records/survey';
import { emptyValues, type SurveyValues } from './answers';

type Value = SurveyValues[string];
type Update = (value: Value | undefined) => Value;

export type SurveyForm = {
  values: SurveyValues;
  /**
   * Changes the value of a question, at once or after some milliseconds. Cancels earlier changes of the
   * same control that are still waiting.
   */
  change: (
    questionID: string,
    update: Update,
    options?: { control?: string; delay?: number },
  ) => void;
  /** Applies all waiting changes and gives the values. */
  settle: () => SurveyValues;
};

/** The form of a survey. The ids of questions are used as names, even with dots and digits. */
export function useSurveyForm(questions: readonly SurveyQuestion[]): SurveyForm {
  const [values, setValues] = useState(() => emptyValues(questions));
  const latest = useRef(values);
  const [waiting] = useState(() => new Map<string, { timer: Timer; write: () => void }>());

  useEffect(
    () => () => {
      for (const { timer } of waiting.values()) clearTimeout(timer);
    },
    [waiting],
  );

  return {
    values,
    change(questionID, update, { control = questionID, delay = 0 } = {}) {
      const write = () => {
        waiting.delete(control);
        latest.current = { ...latest.current, [questionID]: update(latest.current[questionID]) };
        setValues(latest.current);
      };
      clearTimeout(waiting.get(control)?.timer);
      if (delay > 0) waiting.set(control, { timer: setTimeout(write, delay), write });
      else write();
    },
    settle() {
      for (const { timer, write } of [...waiting.values()]) {
        clearTimeout(timer);
        write();
      }
      return latest.current;
    },
  };
}

type Timer = ReturnType<typeof setTimeout>;
