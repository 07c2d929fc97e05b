import type { FormApi } from 'final-form';
import { useCallback, useSyncExternalStore } from 'react';
import { TheButton } from '@/components/TheButton';
import { type EditedField, type EditValues, type Submission, submissionOf } from './submission';

interface IsolateReRenderButtonProps<Values extends EditValues> {
  control: FormApi<Values>;
  /** The field whose value must differ from today's. */
  name: EditedField;
  /** Follows "TROCAR" in the label. */
  buttonText: string;
  /** What the field's value is today. */
  defaultValue?: string;
  /** Gives a press that calls `submit` with the values once they are valid. */
  handleSubmit: (submit: (values: Values) => void) => () => void;
  onSubmit: (submission: Submission<Values>) => void;
  isFormValid?: boolean;
  FormDirtyFields?: Record<string, boolean>;
  changePlaceHolderColor?: () => void;
  oldEmail?: string;
  loading?: boolean;
  testID?: string;
}

/** The submit button of a form that edits one thing. A keystroke redraws it and not the form. */
export function IsolateReRenderButton<Values extends EditValues>({
  control,
  name,
  buttonText,
  defaultValue = '',
  handleSubmit,
  onSubmit,
  isFormValid = false,
  FormDirtyFields = {},
  changePlaceHolderColor,
  oldEmail = '',
  loading = false,
  testID,
}: IsolateReRenderButtonProps<Values>) {
  const value = useFieldValue(control, name);
  const isChanged = Object.values(FormDirtyFields).some(Boolean) && value !== defaultValue;

  const submit = handleSubmit((values) => {
    if (name === 'newEmail') changePlaceHolderColor?.();
    onSubmit(submissionOf(name, values, oldEmail));
  });

  return (
    <TheButton
      testID={testID}
      color="primary"
      size="large"
      fullWidth
      loading={loading}
      disabled={!isFormValid || !isChanged || loading}
      onPress={submit}
    >
      {`TROCAR ${buttonText}`}
    </TheButton>
  );
}

function useFieldValue<Values extends EditValues>(control: FormApi<Values>, name: EditedField) {
  const subscribe = useCallback(
    (onChange: () => void) => control.registerField(name, onChange, { value: true }),
    [control, name],
  );
  return useSyncExternalStore(subscribe, () => control.getFieldState(name)?.value ?? '');
}
