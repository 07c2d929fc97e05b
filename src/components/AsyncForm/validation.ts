/*
 * Checks a form's values synchronously and returns the messages nested by field, or undefined when
 * nothing is wrong.
 */
import { FORM_ERROR, getIn, setIn } from 'final-form';
import { type ObjectSchema, ValidationError } from 'yup';
import type { FormErrors } from './serverErrors';

/** One message for each field: from the schema, or else from the form's own check. */
export function validationErrors<Values extends object>(
  values: Values,
  schema?: ObjectSchema<object>,
  check?: (values: Values) => FormErrors | undefined,
): FormErrors | undefined {
  try {
    schema?.validateSync(values, { abortEarly: false, context: values });
  } catch (failure) {
    if (!ValidationError.isError(failure)) return { [FORM_ERROR]: 'Alguma coisa deu errado' };
    return messagesByField(failure);
  }
  // Reached only if the schema passes or is missing.
  return check?.(values);
}

function messagesByField(failure: ValidationError): FormErrors {
  let errors: object = {};
  // An error without inner errors stands for itself.
  for (const { path, message } of failure.inner.length ? failure.inner : [failure]) {
    const field = path || FORM_ERROR;
    // The first message of a field stays; setIn turns "address.street" into nested records.
    if (getIn(errors, field) === undefined) errors = setIn(errors, field, message);
  }
  return { ...errors };
}
