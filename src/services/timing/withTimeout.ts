/** Gives the result of the work. Fails with the work's name after `limit` milliseconds. */
export function withTimeout<Result>(
  work: Promise<Result>,
  limit: number,
  label: string,
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error(`[timeout] ${label} > ${limit}ms`)), limit);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
