const COMMON_LIMIT = 30_000;

/**
 * Runs a request and cancels it if it takes too long, so that callers never wait forever:
 * `inTime((signal) => fetch(url, { signal }))`.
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
