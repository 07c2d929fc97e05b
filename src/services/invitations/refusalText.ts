import { failureText } from '@/services/connectivity';
import { graphQLErrorsOf } from '@/services/graphql';

/** The message for a failed invitation. It names the fields that the server has refused. */
export function refusalText(failure: unknown): string {
  const names = refusedFields(failure);
  if (names.length === 1) return `O campo a seguir não é válido: ${names[0]}`;
  if (names.length > 1) return `Os campos a seguir não são válidos: ${names.join(', ')}`;
  return failureText(failure);
}

const fieldNames = new Map([
  ['data.must be a valid identity/CPF number', 'CPF'],
  ["newPhone.must be a valid phone number, with leading '+', intl and region code", 'telefone'],
  ['newEmail.email must be an email', 'e-mail'],
]);

function refusedFields(failure: unknown): string[] {
  const reasons = member(
    graphQLErrorsOf(failure)[0],
    'extensions',
    'exception',
    'response',
    'message',
  );
  if (!Array.isArray(reasons)) return [];
  return reasons.flatMap((reason) => fieldNames.get(reason) ?? []);
}

/** Reads a value at a path inside an answer. Gives undefined if a part of the path is missing. */
const member = (value: unknown, ...path: string[]): unknown =>
  path.reduce<unknown>(
    (outer, name) =>
      outer instanceof Object
        ? Object.entries(outer).find(([key]) => key === name)?.[1]
        : undefined,
    value,
  );
