import { firstValueFrom, from, type Observable, Subject, takeUntil, throwIfEmpty } from 'rxjs';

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

/**
 * Gives the result of work that is no request to a gateway, such as an upload. It is cancelled like a
 * request, so that the next person isn't told how it ended.
 */
export const inSession = <Result>(work: Promise<Result>): Promise<Result> =>
  firstValueFrom(untilCancelled(from(work)));

/** Lets the answer fail when requests are cancelled. */
export const untilCancelled = <Answer>(answer: Observable<Answer>) =>
  answer.pipe(
    takeUntil(cancelled),
    throwIfEmpty(() => new Error('The session has ended')),
  );
