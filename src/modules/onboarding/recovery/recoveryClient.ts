import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { plainClient } from '@/services/graphql';
import { settings } from '@/settings';

/** Turns an answer with errors into a failure. Its message is the list of errors as JSON. */
const errorsLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      if (result.errors?.length) throw new Error(JSON.stringify(result.errors));
      return result;
    }),
  ),
);

/** Sends requests to the identity service for people who can't sign in, so without a session token. */
export const recoveryClient = plainClient(settings.APIS_SSO_API, errorsLink);

type RecoveryError = {
  message?: string;
  extensions?: { category?: { errorCode?: number | string } | null };
};

/** The errors in the identity service's answer. An empty list for other failures. */
export function recoveryErrorsOf(failure: unknown): readonly RecoveryError[] {
  try {
    const errors: unknown = JSON.parse(failure instanceof Error ? failure.message : '');
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
}
