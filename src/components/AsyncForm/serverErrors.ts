import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { FORM_ERROR } from 'final-form';

/** Messages by field, nested for fields of records. */
export type FormErrors = { [field: string]: unknown };

/** How a server reports what is wrong with a form. */
interface ServerError {
  message?: string;
  /** Messages by field name. */
  state?: Record<string, string[]>;
  /** Messages by dotted path, as address.street. */
  validationErrors?: Record<string, string[]>;
}

const GENERAL_ERROR = 'Alguma coisa deu errado';

/** The server's errors as one message per field; `error` is the message for the whole form. */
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

/** What the form-state library takes after a failed submission, or nothing when no field is named. */
export function submissionErrors(errors: unknown): FormErrors | undefined {
  const fields = convertGraphQLErrors(errors);
  if (!Object.keys(fields).length) return undefined;
  return { [FORM_ERROR]: fields.error || 'Por favor, corrige o formulário', ...fields };
}

/** Errors that a submission completed with: a text for the whole form, or a list. */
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

/** Errors that a GraphQL client's failure carries. */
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

/** The first message of a path wins. */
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

/** Paths come from the server: `__proto__` and its like name no field. */
const isInherited = (name: string) => name in Object.prototype;
