import { ApolloLink } from '@apollo/client';
import { Subject, takeUntil, throwIfEmpty } from 'rxjs';

const cancelled = new Subject<void>();

/** Gives up all that is being asked of the gateways: the callers get an error, and no late answer. */
export const cancelRequests = () => cancelled.next();

export const cancelLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    takeUntil(cancelled),
    throwIfEmpty(() => new Error('The session has ended')),
  ),
);
