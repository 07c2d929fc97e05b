import { useEffect, useRef } from 'react';
import { type FieldInput, type FieldMeta, fieldError } from '@/components/field';
import type { Theme } from '@/theme';

/** The event of a press, like that of a browser's check box. */
export interface ChoiceEvent {
  target: {
    type: 'checkbox' | 'radio';
    name: string | undefined;
    value: unknown;
    checked: boolean;
  };
}

/** The common properties of check boxes, radio buttons and switches. */
export interface ChoiceProps {
  label?: string;
  /** The field binding of the form-state library, or `checked` alone. */
  input?: FieldInput;
  meta?: FieldMeta;
  color?: keyof Theme['checkbox'];
  disabled?: boolean;
  displayError?: boolean;
  /** Called in place of the `onChange` of `input`. */
  onChange?: (event: ChoiceEvent) => void;
  helperText?: string;
  testID?: string;
}

/** The state of a choice, and what to do when it is pressed. */
export function useChoice(
  type: ChoiceEvent['target']['type'],
  { input = {}, meta = {}, disabled, displayError = true, onChange, helperText }: ChoiceProps,
) {
  const checked = Boolean(input.checked);
  const chosen = useRef(checked);
  const error = fieldError(meta);
  const judged = Boolean(meta.touched || meta.submitFailed);

  // The value also changes when the form is reset.
  useEffect(() => {
    chosen.current = checked;
  }, [checked]);

  const press = () => {
    if (disabled) return;
    const { name, value } = input;
    const event = { target: { type, name, value, checked: !chosen.current } };
    (onChange ?? input.onChange)?.(event);
    chosen.current = !chosen.current;
  };

  return {
    checked,
    press,
    message: error && (judged || displayError) ? (judged ? error : helperText) : undefined,
  };
}
