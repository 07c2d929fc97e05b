import { useEffect, useRef } from 'react';
import { type FieldInput, type FieldMeta, fieldError } from '@/components/field';
import type { Theme } from '@/theme';

/** What a press hands on, as a browser's own control would. */
export interface ChoiceEvent {
  target: {
    type: 'checkbox' | 'radio';
    name: string | undefined;
    value: unknown;
    checked: boolean;
  };
}

/** What check boxes and radio buttons have in common. */
export interface ChoiceProps {
  label?: string;
  /** The field binding of the form-state library, or `checked` alone. */
  input?: FieldInput;
  meta?: FieldMeta;
  color?: keyof Theme['checkbox'];
  disabled?: boolean;
  displayError?: boolean;
  /** Takes the place of the binding's `onChange`. */
  onChange?: (event: ChoiceEvent) => void;
  helperText?: string;
  testID?: string;
}

/** A press turns the control over; whether it is drawn as chosen is up to its owner. */
export function useChoice(
  type: ChoiceEvent['target']['type'],
  { input = {}, meta = {}, disabled, displayError = true, onChange, helperText }: ChoiceProps,
) {
  const checked = Boolean(input.checked);
  const chosen = useRef(checked);
  const error = fieldError(meta);
  const judged = Boolean(meta.touched || meta.submitFailed);

  // A form that is reset changes it, too.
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
