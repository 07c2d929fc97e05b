import { useState } from 'react';
import { Field, Form } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { IsolateReRenderButton, PageTitle } from '@/components/EditForm';
import { FormScroll } from '@/components/FormScroll';
import { fieldError } from '@/components/field';
import {
  TextFieldCleanComponent,
  type TextFieldCleanProps,
} from '@/components/TextFieldCleanComponent';
import { usePausedRecording } from '@/services/session-recording';
import { theme } from '@/theme';

interface EditDataProps<Name extends 'name' | 'phone'>
  extends Pick<TextFieldCleanProps, 'label' | 'placeholder' | 'keyboardType' | 'autocomplete'> {
  name: Name;
  /** What it is today. */
  value: string;
  /** Lays out what is typed. */
  mask?: (typed: string) => string;
  /** Says what is wrong with it. */
  validate: (value: string) => string | undefined;
  /** Follows "TROCAR". */
  buttonText: string;
  onSubmit: (value: string) => void;
  loading?: boolean;
}

/** The page on which one of the personal data is changed. */
export const EditData = <Name extends 'name' | 'phone'>({
  name,
  value,
  mask = (typed) => typed,
  validate,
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
            <Field<string> name={name} validate={(typed = '') => validate(typed)}>
              {({ input, meta }) => (
                <TextFieldCleanComponent
                  {...field}
                  variant="outlined"
                  placeholderFontColor={theme.palette.grey.dark}
                  underlineColorFocus={theme.palette.primary.main}
                  maxLength={256}
                  value={input.value}
                  onChange={(typed) => input.onChange(mask(typed))}
                  error={meta.modified ? fieldError(meta) : undefined}
                />
              )}
            </Field>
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
