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
  /** What the page is there for, to the screen reader. */
  hint: string;
  children: ReactNode;
}

/** The page on which one of the personal data is changed. */
export const EditPage = <Values extends object>({
  initialValues,
  onSubmit,
  hint,
  children,
  ...button
}: EditPageProps<Values>) => {
  usePausedRecording();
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
