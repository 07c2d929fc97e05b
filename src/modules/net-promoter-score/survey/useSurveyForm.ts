import { useEffect, useRef, useState } from 'react';
import type { SurveyQuestion } from '@/records/survey';
import { emptyValues, type SurveyValues } from './answers';

type Value = SurveyValues[string];
type Update = (value: Value | undefined) => Value;

export type SurveyForm = {
  values: SurveyValues;
  /**
   * Changes the question's value, at once or after a delay in ms. What still waits for the same
   * control, by its name, is dropped.
   */
  change: (
    questionID: string,
    update: Update,
    options?: { control?: string; delay?: number },
  ) => void;
  /** The values with everything that still waits. */
  settle: () => SurveyValues;
};

/** Question ids are names as they stand, dots and digits included. */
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
