/** What comes of work that has to end within the limit (in ms); otherwise it fails and says which. */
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
