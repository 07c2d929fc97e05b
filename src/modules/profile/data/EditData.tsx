/*
 * Draws the one-field form that the name and phone screens share. The field's rules come from the
 * caller, while this component owns the form state and the path to sending. That path runs through
 * `IsolateReRenderButton` and not through the form's own `onSubmit`, which does nothing. The
 * button gets the form's values, and only the text of the edited field reaches the caller.
 */
import { useState } from 'react';
import { Form } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { IsolateReRenderButton, PageTitle } from '@/components/EditForm';
import { FormField, type FormFieldProps } from '@/components/FormField';
import { FormScroll } from '@/components/FormScroll';
import { usePausedRecording } from '@/services/session-recording';

interface EditDataProps<Name extends 'name' | 'phone'>
  extends Pick<
    FormFieldProps,
    'label' | 'placeholder' | 'keyboardType' | 'autocomplete' | 'mask' | 'validate'
  > {
  /**
   * Serves as the key of the initial value, of the form field and of the submitted value, so the
   * three must stay the same.
   */
  name: Name;
  /** The value before the change. */
  value: string;
  /** The button's text after "TROCAR", such as "NOME". */
  buttonText: string;
  onSubmit: (value: string) => void;
  loading?: boolean;
}

/** The form on which the user changes their name or phone number. */
export const EditData = <Name extends 'name' | 'phone'>({
  name,
  value,
  buttonText,
  onSubmit,
  loading = false,
  ...field
}: EditDataProps<Name>) => {
  // Keeps the typed text if the person's data are loaded again.
  const [initialValues] = useState<Record<string, string>>({ [name]: value });
  usePausedRecording();
  return (
    <FormScroll contentContainerStyle={styles.page}>
      <PageTitle label="Editar dados" />
      <Form
        initialValues={initialValues}
        onSubmit={() => undefined}
        subscription={{ valid: true, dirtyFields: true }}
        render={({ form, valid, dirtyFields }) => (
          <View style={styles.form}>
            <FormField {...field} name={name} maxLength={256} />
            <IsolateReRenderButton
              control={form}
              name={name}
              buttonText={buttonText}
              defaultValue={value}
              handleSubmit={(submit) => () => {
                // The form subscribes only to `valid` and `dirtyFields`, so the values are read
                // from the form at this moment. An invalid form submits nothing.
                const { valid: isValid, values } = form.getState();
                if (isValid) submit(values);
              }}
              onSubmit={(submission) => {
                // A submission can also have a shape with `values`, which is ignored here. A field
                // without text isn't a string and doesn't reach the caller either.
                const sent = 'values' in submission ? undefined : submission[name];
                if (typeof sent === 'string') onSubmit(sent);
              }}
              isFormValid={valid}
              FormDirtyFields={dirtyFields}
              loading={loading}
            />
          </View>
        )}
      />
    </FormScroll>
  );
};

const styles = StyleSheet.create({
  page: { gap: 24, paddingHorizontal: 24, paddingBottom: 32 },
  form: { gap: 24 },
});
