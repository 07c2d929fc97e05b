import {
  type Decorator,
  FORM_ERROR,
  type FormApi,
  type FormSubscription,
  type Mutator,
} from 'final-form';
import { memo, type ReactNode, useState } from 'react';
import { Form, type FormRenderProps } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import type { ObjectSchema } from 'yup';
import type { PlainPlace } from '@/routes';
import { useLatest } from '@/services/timing';
import { wipeFormData } from './draft';
import { FormStateToStore } from './FormStateToStore';
import {
  type FormErrors,
  serverErrorsOfFailure,
  serverErrorsOfResult,
  submissionErrors,
} from './serverErrors';
import { validateBeforeSubmit } from './validateBeforeSubmit';
import { validationErrors } from './validation';

const GENERAL_ERROR = 'Alguma coisa deu errado';

export interface AsyncFormProps<Values extends object, Result = void> {
  /** Names the form; an unsent draft is stored under it. */
  formName: string;
  /** Runs the submission with the transformed values. */
  onSubmit: (values: Values, id: string) => Result | Promise<Result>;
  /** Draws the fields. */
  render: (form: FormRenderProps<Values>) => ReactNode;
  id?: string;
  /** Applied before validation and submission, to strip masks for example. */
  transformValues?: (values: Values) => Values;
  /** Its tests answer at once. */
  validationSchema?: ObjectSchema<object>;
  /** Runs when there is no schema or the schema passes. */
  validate?: (values: Values) => FormErrors | undefined;
  /** When not empty, server messages for fields raise no validation snackbar. */
  validationError?: unknown;
  preSubmitAction?: () => unknown;
  onSubmitSuccess?: (result: Result) => unknown;
  showSuccess?: boolean;
  resetOnSuccess?: boolean;
  /** Route to go to once all is done. */
  successRedirect?: PlainPlace;
  /** Keeps an unsent draft of the values. */
  saveOnLocalStorage?: boolean;
  validateOnBlur?: boolean;
  keepDirtyOnReinitialize?: boolean;
  initialValues?: Partial<Values>;
  mutators?: Record<string, Mutator<Values>>;
  decorators?: Decorator<Values>[];
  subscription?: FormSubscription;
  debug?: (state: object, fieldStates: object) => void;

  addOk?: () => void;
  clearErrors?: () => void;
  addValidationError?: (message?: string) => void;
  addApiError?: (status: number, message: string) => void;
  onSuccessNavigate?: (route: PlainPlace) => void;
}

/**
 * A form that validates with a schema, runs the caller's submission, shows the server's errors at
 * their fields and can keep a draft. What it reports and where it moves on to come as properties.
 */
function BaseForm<Values extends object, Result = void>(props: AsyncFormProps<Values, Result>) {
  const {
    formName,
    render,
    saveOnLocalStorage = false,
    validateOnBlur = true,
    keepDirtyOnReinitialize = true,
    subscription,
    decorators = [],
  } = props;
  // The form-state library validates again whenever it gets a new function.
  const latest = useLatest(props);
  const [sent, setSent] = useState(false);

  const [{ validate, submit, validateFirst }] = useState(() => {
    const transformed = (values: Values) => latest.current.transformValues?.(values) ?? values;

    const validate = (values: Values) => {
      const { validationSchema, validate: check } = latest.current;
      return validationErrors(transformed(values), validationSchema, check);
    };

    return {
      validate,
      validateFirst: validateBeforeSubmit(validate),

      submit: async (values: Values, form: FormApi<Values>) => {
        const { clearErrors, preSubmitAction, onSubmit, id = '' } = latest.current;
        let result: Result;
        try {
          clearErrors?.();
          await preSubmitAction?.();
          result = await onSubmit(transformed(values), id);
        } catch (failure) {
          return fail(serverErrorsOfFailure(failure));
        }
        const errors = serverErrorsOfResult(result);
        if (errors) return fail(errors);

        if (latest.current.saveOnLocalStorage) setSent(true);
        // By then the form has recorded the success and the draft's keeper is gone.
        setTimeout(() => succeed(form, result), 5);
        return undefined;
      },
    };

    function fail(errors: unknown) {
      const { addValidationError, addApiError, validationError } = latest.current;
      if (typeof errors === 'string' && errors) {
        addValidationError?.(errors);
        return { [FORM_ERROR]: errors };
      }
      const fields = submissionErrors(errors);
      if (fields && !isFilled(validationError)) addValidationError?.();
      addApiError?.(500, GENERAL_ERROR);
      return fields ?? { [FORM_ERROR]: GENERAL_ERROR };
    }

    async function succeed(form: FormApi<Values>, result: Result) {
      const { showSuccess = true, resetOnSuccess = true } = latest.current;
      if (showSuccess) latest.current.addOk?.();
      if (latest.current.saveOnLocalStorage) {
        // A draft that cannot be removed does not hold up what was sent.
        await wipeFormData(latest.current.formName).catch(() => undefined);
      }
      if (resetOnSuccess) {
        resetToInitial(form, latest.current.keepDirtyOnReinitialize ?? true);
        setSent(false);
      }
      latest.current.onSubmitSuccess?.(result);
      const { successRedirect, onSuccessNavigate } = latest.current;
      if (successRedirect) onSuccessNavigate?.(successRedirect);
    }
  });

  return (
    <Form<Values>
      onSubmit={submit}
      validate={validate}
      decorators={[...decorators, validateFirst]}
      validateOnBlur={validateOnBlur}
      keepDirtyOnReinitialize={keepDirtyOnReinitialize}
      initialValues={props.initialValues}
      mutators={props.mutators}
      debug={props.debug}
      subscription={subscription && { ...subscription, ...ALWAYS_READ }}
      render={(form) => (
        <View testID="formAsyncFormBaseForms" style={styles.form}>
          {render(form)}
          {saveOnLocalStorage && !form.submitSucceeded && !sent && (
            <FormStateToStore form={formName} />
          )}
        </View>
      )}
    />
  );
}

// `memo` forgets the type parameters.
export const AsyncFormBase = memo(BaseForm) as typeof BaseForm;

const ALWAYS_READ: FormSubscription = {
  submitting: true,
  validating: true,
  valid: true,
  submitFailed: true,
  submitSucceeded: true,
  pristine: true,
};

/**
 * Drops what was typed, which the library keeps when asked to keep edits, and forgets that the
 * fields were touched, so that an emptied form doesn't complain.
 */
function resetToInitial<Values>(form: FormApi<Values>, keepDirtyOnReinitialize: boolean) {
  form.setConfig('keepDirtyOnReinitialize', false);
  form.restart();
  form.setConfig('keepDirtyOnReinitialize', keepDirtyOnReinitialize);
}

const isFilled = (value: unknown) =>
  typeof value === 'string' ? value !== '' : Object.keys(Object(value)).length > 0;

const styles = StyleSheet.create({ form: { flexGrow: 1, flexShrink: 1 } });
