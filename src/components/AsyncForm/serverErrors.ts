import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { FORM_ERROR } from 'final-form';

/** The error messages by field. For a field with fields of its own, the value is such a record again. */
export type FormErrors = { [field: string]: unknown };

/** The errors of a form, as the server sends them. */
interface ServerError {
  message?: string;
  /** The messages by the name of the field. */
  state?: Record<string, string[]>;
  /** The messages by the path of the field, such as "address.street". */
  validationErrors?: Record<string, string[]>;
}

const GENERAL_ERROR = 'Alguma coisa deu errado';

/** Turns the server's errors into one message for each field. `error` is for the whole form. */
export function convertGraphQLErrors(errors: unknown): FormErrors {
  if (!Array.isArray(errors)) return {};
  try {
    let record: FormErrors = {};
    for (const { message, state, validationErrors } of errors as ServerError[]) {
      if (!state && validationErrors) return convertDotKey(validationErrors);
      for (const [field, [first]] of Object.entries(state ?? {})) {
        if (!isInherited(field)) record = { ...record, [field]: first };
      }
      record.error = message || GENERAL_ERROR;
    }
    return record;
  } catch {
    return { error: GENERAL_ERROR };
  }
}

/** The errors for the form library after a failure. Undefined if the server names no field. */
export function submissionErrors(errors: unknown): FormErrors | undefined {
  const fields = convertGraphQLErrors(errors);
  if (!Object.keys(fields).length) return undefined;
  return { [FORM_ERROR]: fields.error || 'Por favor, corrige o formulário', ...fields };
}

/** The errors in the result of a request: a text for the whole form, or a list. */
export function serverErrorsOfResult(result: unknown): unknown {
  const { extensions, errors } = Object(result) as {
    extensions?: { validationErrors?: unknown };
    errors?: unknown;
  };
  if (extensions?.validationErrors) return extensions.validationErrors;
  if (!Array.isArray(errors) || !errors.length) return undefined;
  const first: ServerError = Object(errors[0]);
  return (!first.validationErrors && first.message) || errors;
}

/** The errors inside the exception of a GraphQL client. */
export function serverErrorsOfFailure(failure: unknown): unknown {
  if (CombinedGraphQLErrors.is(failure)) return failure.errors;
  return (Object(failure) as { graphQLErrors?: unknown }).graphQLErrors;
}

function convertDotKey(messages: Record<string, string[]>): FormErrors {
  const record: FormErrors = {};
  for (const [path, [message]] of Object.entries(messages)) {
    const parts = path.split('.');
    if (!parts.some(isInherited)) put(record, parts, message);
  }
  return record;
}

/** Adds a message at a path. If there is one already, the first stays. */
function put(record: FormErrors, [part = '', ...rest]: string[], message: unknown) {
  if (!rest.length) {
    record[part] ??= message;
    return;
  }
  record[part] ??= {};
  const inner = record[part];
  if (isRecord(inner)) put(inner, rest, message);
}

const isRecord = (value: unknown): value is FormErrors => typeof value === 'object' && !!value;

/** Refuses names such as `__proto__`, because the paths come from the server. */
const isInherited = (name: string) => name in Object.prototype;
