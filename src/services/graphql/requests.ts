import { ApolloLink } from '@apollo/client';
import { Subject, takeUntil, throwIfEmpty } from 'rxjs';

const cancelled = new Subject<void>();

let rounds = 0;

/** Cancels all running requests. Their callers get an error and never a late answer. */
export function cancelRequests(): void {
  rounds += 1;
  cancelled.next();
}

/** Gives a function that says whether `cancelRequests` was called since. */
export function watchRequests(): () => boolean {
  const round = rounds;
  return () => round !== rounds;
}

/** Lets requests be cancelled, except those with `outlivesSession` in their context. */
export const cancelLink = new ApolloLink((operation, forward) => {
  const answer = forward(operation);
  if (operation.getContext().outlivesSession) return answer;
  return answer.pipe(
    takeUntil(cancelled),
    throwIfEmpty(() => new Error('The session has ended')),
  );
});
