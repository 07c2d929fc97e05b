/**
 * Gives the result of work that may never end, such as a request to the phone's system. Gives undefined
 * after `limit` milliseconds, although the work itself goes on.
 */
export function within<Result>(limit: number, work: Promise<Result>): Promise<Result | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), limit);
  });
  return Promise.race([work, patience]).finally(() => clearTimeout(timer));
}
