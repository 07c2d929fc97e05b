import { ApolloLink } from '@apollo/client';
import { Subject, takeUntil, throwIfEmpty } from 'rxjs';

const cancelled = new Subject<void>();

/** Gives up all that is being asked of the gateways: the callers get an error, and no late answer. */
export const cancelRequests = () => cancelled.next();

/** With `outlivesSession` in its context a request goes on: what its answer holds is not to be lost. */
export const cancelLink = new ApolloLink((operation, forward) => {
  const answer = forward(operation);
  if (operation.getContext().outlivesSession) return answer;
  return answer.pipe(
    takeUntil(cancelled),
    throwIfEmpty(() => new Error('The session has ended')),
  );
});
