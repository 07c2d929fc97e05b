const COMMON_LIMIT = 30_000;

/**
 * Runs a request that is given up after the common time-out, so that whoever waits for it always
 * gets an answer: `inTime((signal) => fetch(url, { signal }))`.
 */
export async function inTime<Answer>(
  request: (signal: AbortSignal) => Promise<Answer>,
  limit = COMMON_LIMIT,
): Promise<Answer> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), limit);
  try {
    return await request(controller.signal);
  } finally {
    clearTimeout(timer);
  }
}
