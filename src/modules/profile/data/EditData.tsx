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
  name: Name;
  /** What it is today. */
  value: string;
  /** Follows "TROCAR". */
  buttonText: string;
  onSubmit: (value: string) => void;
  loading?: boolean;
}

/** The page on which one of the personal data is changed. */
export const EditData = <Name extends 'name' | 'phone'>({
  name,
  value,
  buttonText,
  onSubmit,
  loading = false,
  ...field
}: EditDataProps<Name>) => {
  // The person may be loaded anew meanwhile: what was typed stays.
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
                const { valid: isValid, values } = form.getState();
                if (isValid) submit(values);
              }}
              onSubmit={(submission) => {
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
