import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { plainClient } from '@/services/graphql';
import { settings } from '@/settings';

/** Answers that hold errors are failures whose message is the list of errors as JSON. */
const errorsLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      if (result.errors?.length) throw new Error(JSON.stringify(result.errors));
      return result;
    }),
  ),
);

/** Asks the identity service on behalf of people who cannot sign in: nobody's session is sent. */
export const recoveryClient = plainClient(settings.APIS_SSO_API, errorsLink);

type RecoveryError = {
  message?: string;
  extensions?: { category?: { errorCode?: number | string } | null };
};

/** The errors that the identity service answered with; none for a failure of another kind. */
export function recoveryErrorsOf(failure: unknown): readonly RecoveryError[] {
  try {
    const errors: unknown = JSON.parse(failure instanceof Error ? failure.message : '');
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
}
