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
  /** The name of the form. An unsent draft is stored under this name. */
  formName: string;
  /** Sends the form. Called with the transformed values. */
  onSubmit: (values: Values, id: string) => Result | Promise<Result>;
  /** Draws the fields. */
  render: (form: FormRenderProps<Values>) => ReactNode;
  id?: string;
  /** Changes the values before they are checked and sent, for example to remove masks. */
  transformValues?: (values: Values) => Values;
  /** The rules for the values. Rules that need time, such as a request, are not supported. */
  validationSchema?: ObjectSchema<object>;
  /** Checks the values if there is no schema or the schema found no errors. */
  validate?: (values: Values) => FormErrors | undefined;
  /** If not empty, the server's messages for fields don't also show a snackbar. */
  validationError?: unknown;
  preSubmitAction?: () => unknown;
  onSubmitSuccess?: (result: Result) => unknown;
  showSuccess?: boolean;
  resetOnSuccess?: boolean;
  /** The route to open after a success. */
  successRedirect?: PlainPlace;
  /** Stores the values until the form is sent, so that they are not lost. */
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
 * A form that checks its values with a schema, lets the caller send them, shows the server's errors at
 * their fields and can store a draft. How it shows messages and opens screens is given as properties.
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
  // Keeps the functions the same, because the form library checks all values again for a new one.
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
        // A little later, when the form knows of the success and no longer stores the draft.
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
        // If the draft can't be deleted, the form still counts as sent.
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

// The type of `memo` has no type parameters, so they are added again.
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
 * Sets the form back to its first values, even if the library is told to keep edits. The fields count as
 * not touched, so that the empty form shows no errors.
 */
function resetToInitial<Values>(form: FormApi<Values>, keepDirtyOnReinitialize: boolean) {
  form.setConfig('keepDirtyOnReinitialize', false);
  form.restart();
  form.setConfig('keepDirtyOnReinitialize', keepDirtyOnReinitialize);
}

const isFilled = (value: unknown) =>
  typeof value === 'string' ? value !== '' : Object.keys(Object(value)).length > 0;

const styles = StyleSheet.create({ form: { flexGrow: 1, flexShrink: 1 } });
