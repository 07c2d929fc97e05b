/*
 * Wraps the fields of one edit screen in a form and puts the send button in the page's footer. The
 * caller supplies the fields as children, and the remaining props go to FormButton, which finds
 * the same form through its context. Values reach `onSubmit` once the fields have passed
 * validation.
 */
import type { ReactNode } from 'react';
import { Form } from 'react-final-form';
import { StyleSheet } from 'react-native';
import { Page } from '@/components/Page';
import { usePausedRecording } from '@/services/session-recording';
import { theme } from '@/theme';
import { FormButton, type FormButtonProps } from './FormButton';

interface EditPageProps<Values> extends FormButtonProps {
  initialValues: Values;
  onSubmit: (values: Values) => void;
  /** Tells users of a screen reader what the page is for. */
  hint: string;
  children: ReactNode;
}

/** The form on which the user changes one of their personal data. */
export const EditPage = <Values extends object>({
  initialValues,
  onSubmit,
  hint,
  children,
  ...button
}: EditPageProps<Values>) => {
  usePausedRecording();
  // The form surrounds the whole page, because the button in the footer needs its context too. If
  // `initialValues` changes later, fields that the user has edited keep their text.
  return (
    <Form<Values>
      initialValues={initialValues}
      keepDirtyOnReinitialize
      onSubmit={onSubmit}
      render={() => (
        <Page
          header={{
            title: 'Informações pessoais',
            titleAccessibilityHint: hint,
            backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
          }}
          contentStyle={styles.content}
          footer={<FormButton {...button} />}
        >
          {children}
        </Page>
      )}
    />
  );
};

const styles = StyleSheet.create({ content: { gap: theme.v2.space.lg } });
