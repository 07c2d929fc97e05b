/** The `input` that the form library's `Field` gives to a component. */
export interface FieldInput {
  name?: string;
  value?: unknown;
  checked?: boolean;
  onChange?: (value: unknown) => void;
  /** Can be called with the event of a phone or of a browser. */
  onBlur?(event?: unknown): void;
  onFocus?: () => void;
}

export interface FieldMeta {
  touched?: boolean;
  pristine?: boolean;
  submitFailed?: boolean;
  /** The error that the form has found. */
  error?: string;
  /** The error that the server has sent for this field. */
  submitError?: string;
}

/** The error to show: the form's, or else the server's. */
export const fieldError = (meta?: FieldMeta) => meta?.error || meta?.submitError || undefined;

/** A field's value as text. */
export const asText = (value: unknown) => (value == null ? '' : String(value));
