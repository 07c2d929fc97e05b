import type { FormApi } from 'final-form';
import { useCallback, useSyncExternalStore } from 'react';
import { TheButton } from '@/components/TheButton';
import { type EditedField, type EditValues, type Submission, submissionOf } from './submission';

interface IsolateReRenderButtonProps<Values extends EditValues> {
  control: FormApi<Values>;
  /** The field whose value has to change before the button can be pressed. */
  name: EditedField;
  /** The text after "TROCAR" in the label. */
  buttonText: string;
  /** The present value of the field. */
  defaultValue?: string;
  /** Creates a function for the press, which calls `submit` with the values if they are valid. */
  handleSubmit: (submit: (values: Values) => void) => () => void;
  onSubmit: (submission: Submission<Values>) => void;
  isFormValid?: boolean;
  FormDirtyFields?: Record<string, boolean>;
  changePlaceHolderColor?: () => void;
  oldEmail?: string;
  loading?: boolean;
  testID?: string;
}

/** The button that sends a form with one value. Typing draws only this button again, not the form. */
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
