import { ApolloLink } from '@apollo/client';
import { Subject, takeUntil, throwIfEmpty } from 'rxjs';

const cancelled = new Subject<void>();

let rounds = 0;

/** Gives up all that is being asked of the gateways: the callers get an error, and no late answer. */
export function cancelRequests(): void {
  rounds += 1;
  cancelled.next();
}

/** Gives the function that tells whether what is asked now has been given up since. */
export function watchRequests(): () => boolean {
  const round = rounds;
  return () => round !== rounds;
}

/** With `outlivesSession` in its context a request goes on: what its answer holds is not to be lost. */
export const cancelLink = new ApolloLink((operation, forward) => {
  const answer = forward(operation);
  if (operation.getContext().outlivesSession) return answer;
  return answer.pipe(
    takeUntil(cancelled),
    throwIfEmpty(() => new Error('The session has ended')),
  );
});
