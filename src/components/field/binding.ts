/** What the form-state library's `Field` hands to a field component. */
export interface FieldInput {
  name?: string;
  value?: unknown;
  checked?: boolean;
  onChange?: (value: unknown) => void;
  /** Takes the event of a phone or of a browser. */
  onBlur?(event?: unknown): void;
  onFocus?: () => void;
}

export interface FieldMeta {
  touched?: boolean;
  pristine?: boolean;
  submitFailed?: boolean;
  /** Message of the form's own validation. */
  error?: string;
  /** Message of the server for this field. */
  submitError?: string;
}

/** The message to show: the form's own first, then the server's. */
export const fieldError = (meta?: FieldMeta) => meta?.error || meta?.submitError || undefined;

/** A field's value as text. */
export const asText = (value: unknown) => (value == null ? '' : String(value));
